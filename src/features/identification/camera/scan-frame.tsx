import { StyleSheet } from 'react-native';
import { Image, View } from '@/components';
import { SCAN_FRAME } from '@/components/photos/prepare-photo';
import { imageAssets } from '@/design-system/assets/image-assets';
import { normalize } from '@/design-system/tokens/size-rule';

/** Marks, over what the camera sees, the square that a photo is cut to. */
export const ScanFrame = () => (
  <View center pointerEvents="none" style={styles.area}>
    <Image source={imageAssets.cameraScanLines} style={styles.lines} />
  </View>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, bottom: normalize(50, 'height') },
  lines: { width: SCAN_FRAME, height: SCAN_FRAME },
});
