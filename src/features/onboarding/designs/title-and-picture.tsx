import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image, Text, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type TitleAndPictureProps = PropsWithChildren<{
  title: string;
  image: number;
  /** The height of a picture as wide as the screen: a low screen cuts it instead of showing its sides. */
  fullHeight?: number;
}>;

/** A welcome: title, a line or two, and a picture. */
export function TitleAndPicture({ title, image, fullHeight, children }: TitleAndPictureProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View flex={1} pt={top}>
      <View
        px={normalizedSizes.size5}
        pt={normalizedSizes.size8}
        pb={normalizedSizes.size5}
        space={normalizedSizes.size2}
      >
        <Text variant="title2" weight="bold" center>
          {title}
        </Text>
        <Text variant="body" color={colorTokens.foreground.mediumEmphasis} center>
          {children}
        </Text>
      </View>
      <Image
        source={image}
        contentFit={fullHeight ? 'cover' : 'contain'}
        style={[styles.image, { maxHeight: fullHeight }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ image: { flex: 1, marginVertical: 'auto' } });
