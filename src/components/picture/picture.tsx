import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AppIcon } from '../app-icon/app-icon';
import { Image } from '../image/image';
import { View } from '../view/view';

type PictureProps = Omit<ImageProps, 'source' | 'style' | 'onError'> & {
  address?: string | null;
  /** The size of the application mark. */
  markSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** A picture of the catalogue. The application mark stands in for one that is missing or doesn't load. */
export function Picture({ address, ...props }: PictureProps) {
  const source = address?.trim() ?? '';
  // Drawn anew for each address: after one that failed, the next may load.
  return <PictureOrMark key={source} source={source} {...props} />;
}

function PictureOrMark({
  source,
  markSize = normalizedSizes.size6,
  style,
  ...props
}: Omit<PictureProps, 'address'> & { source: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  if (source && !hasFailed) {
    // The frame cuts the picture, so that both take the same styles.
    return (
      <View style={[styles.frame, style]}>
        <Image source={source} style={styles.image} onError={() => setHasFailed(true)} {...props} />
      </View>
    );
  }
  return (
    <View center color={colorTokens.base.white} style={[styles.frame, styles.border, style]}>
      <AppIcon size={markSize} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  border: { borderWidth: 0.5, borderColor: colorTokens.borders.default },
});
