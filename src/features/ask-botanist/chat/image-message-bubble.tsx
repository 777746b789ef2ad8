/*
 * Shows one photo of a chat in a fixed frame on the user's side: a skeleton until its address is
 * known, then the picture.
 */
import { StyleSheet } from 'react-native';
import { Image, Skeleton, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { usePhotoAddress } from './photo-addresses';

/** A photo of the user's. */
export function ImageMessageBubble({ refPath }: { refPath: string }) {
  const address = usePhotoAddress(refPath);
  return (
    <View style={styles.photo}>
      {address ? (
        <Image source={address} contentFit="cover" transition={150} style={StyleSheet.absoluteFill} />
      ) : (
        <Skeleton style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

/**
 * The frame does not depend on the photo, so nothing shifts when it loads: a screen 400 wide gives
 * 240 by 228, and cover crops what does not fit.
 */
const WIDTH = SCREEN_WIDTH * 0.6;

const styles = StyleSheet.create({
  photo: {
    alignSelf: 'flex-end',
    width: WIDTH,
    height: WIDTH * 0.95,
    marginTop: normalizedSizes.size1,
    marginBottom: normalizedSizes.size1,
    borderRadius: normalizedSizes.size6,
    borderBottomRightRadius: normalizedSizes.size1_5,
    overflow: 'hidden',
  },
});
