import { router } from 'expo-router';
import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { Button, Text } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens } from '@/design-system/tokens';
import { QuizPoster } from './quiz-poster';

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
      opening={
        <Text variant="body3" weight="medium" color={colorTokens.foreground.mediumEmphasis}>
          {t('weeklyQuiz:intro.title')}
        </Text>
      }
      text={t('weeklyQuiz:intro.subtitle')}
    />
  );
}
