import { Button } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { CheckCircleOutlineIcon } from './icons';
import { QuizPoster } from './quiz-poster';

/** Whoever has taken this week's quiz waits here for the next. */
export const WeeklyQuizUnavailable = () => (
  <QuizPoster
    picture={imageAssets.weeklyQuizUnavailableBackground}
    opening={<CheckCircleOutlineIcon />}
    text={t('weeklyQuiz:unavailableTitle')}
    button={<Button disabled title={t('common:start')} />}
  />
);
