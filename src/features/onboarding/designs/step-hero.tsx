import type { ImageSource, ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image, Text, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';

type StepHeroProps = {
  image: ImageSource | number;
  title: string;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<ViewStyle>;
};

/** A sentence, and below it the picture that explains it. */
export function StepHero({ image, title, imageStyle, textStyle }: StepHeroProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View flex={1} pt={top}>
      <View
        px={normalizedSizes.size5}
        pt={normalizedSizes.size8}
        pb={normalizedSizes.size5}
        style={textStyle}
      >
        <Text variant="title3" weight="bold" center>
          {title}
        </Text>
      </View>
      <View flex={1} centerX>
        <Image source={image} contentFit="contain" style={[styles.image, imageStyle]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ image: { flex: 1, width: '100%' } });
