import { router } from 'expo-router';
import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { Button, Text } from '@/components';
import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens } from '@/design-system/tokens';
import { QuizPoster } from './quiz-poster';
import { weekOfYear } from './week-of-year';

export function WeeklyQuizIntro() {
  useEffect(() => logEvent('lnd_quiz_start'), []);

  const start = () => {
    logEvent('btn_quiz_start');
    router.navigate('/weekly-quiz-question');
  };

  return (
    <QuizPoster
      picture={imageAssets.weeklyQuizBackground}
      button={
        <Button
          title={t('common:start')}
          titleColor={colorTokens.base.black}
          innerViewProps={{ color: colorTokens.base.white }}
          onPress={start}
        />
      }
    >
      <Text variant="body3" weight="medium" color={colorTokens.foreground.mediumEmphasis} center>
        {t('weeklyQuiz:intro.title')}
      </Text>
      <Text role="heading" variant="title3" weight="bold" center>
        {t('weeklyQuiz:intro.banner', { week: weekOfYear(dayjs()) })}
      </Text>
      <Text variant="body3" color={colorTokens.foreground.mediumEmphasis} center>
        {t('weeklyQuiz:intro.subtitle')}
      </Text>
    </QuizPoster>
  );
}
