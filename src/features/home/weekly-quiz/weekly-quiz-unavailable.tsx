import { Button, Text } from '@/components';
import { dayjs } from '@/core/dates';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens } from '@/design-system/tokens';
import { CheckCircleOutlineIcon } from './icons';
import { QuizPoster } from './quiz-poster';
import { weekOfYear } from './week-of-year';

/** Whoever has taken this week's quiz waits here for the next. */
export const WeeklyQuizUnavailable = () => (
  <QuizPoster
    picture={imageAssets.weeklyQuizUnavailableBackground}
    button={<Button disabled title={t('common:start')} />}
  >
    <CheckCircleOutlineIcon />
    <Text role="heading" variant="title3" weight="bold" center>
      {t('weeklyQuiz:intro.banner', { week: weekOfYear(dayjs()) })}
    </Text>
    <Text variant="body3" color={colorTokens.foreground.mediumEmphasis} center>
      {t('weeklyQuiz:unavailableTitle')}
    </Text>
  </QuizPoster>
);
