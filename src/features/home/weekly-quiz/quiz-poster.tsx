import type { ImageBackgroundProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, ImageBackground, View } from '@/components';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';

type QuizPosterProps = { picture: ImageBackgroundProps['source']; button: ReactNode; children: ReactNode };

/** A page that is one picture, with its message in the sky above the plants. */
export function QuizPoster({ picture, button, children }: QuizPosterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header backVisible withBottomBorder />
      <ImageBackground
        source={picture}
        contentPosition="bottom"
        style={[styles.picture, { paddingBottom: bottom + normalizedSizes.size5 }]}
      >
        <View centerX space={normalizedSizes.size2}>
          {children}
        </View>
        {button}
      </ImageBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: normalizedSizes.size12,
    paddingHorizontal: normalizedSizesWidth.size5,
  },
});
