import type { ImageBackgroundProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, ImageBackground, Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import { useNow } from '@/core/use-now';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { weekOfYear } from './week-of-year';

type QuizPosterProps = {
  picture: ImageBackgroundProps['source'];
  /** Stands above the quiz's name. */
  opening: ReactNode;
  text: string;
  button: ReactNode;
};

/** A page that is one picture, with this week's quiz announced in the sky above the plants. */
export function QuizPoster({ picture, opening, text, button }: QuizPosterProps) {
  const { bottom } = useSafeAreaInsets();
  const now = useNow();
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header backVisible withBottomBorder />
      <ImageBackground
        source={picture}
        contentPosition="bottom"
        imageStyle={styles.plants}
        style={[styles.picture, { paddingBottom: bottom + normalizedSizes.size5 }]}
      >
        <View centerX space={normalizedSizes.size2}>
          {opening}
          <Text role="heading" variant="title3" weight="bold" center>
            {t('weeklyQuiz:intro.banner', { week: weekOfYear(dayjs(now)) })}
          </Text>
          <Text variant="body3" color={colorTokens.foreground.mediumEmphasis} center>
            {text}
          </Text>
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
  // On a low screen the pots stand below its edge, or the leaves would lie behind the text.
  plants: { minHeight: normalize(655) },
});
