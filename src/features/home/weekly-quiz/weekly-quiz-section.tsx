import { router } from 'expo-router';
import { logEvent } from '@/analytics';
import { SpotlightCard } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { CardsSection, CardToCome } from '../sections/cards-section';
import { useIsAwaited } from '../use-is-awaited';
import { weeklyQuizAPI } from './endpoints';
import { selectWeeklyQuiz } from './slice';

const selectAnswer = weeklyQuizAPI.endpoints.getWeeklyQuiz.select();

/** Each quiz can be taken once. */
export function WeeklyQuizSection() {
  const { weeklyQuiz, completedQuizId } = useAppSelector(selectWeeklyQuiz);
  const isAwaited = useIsAwaited(selectAnswer);

  const openQuiz = () => {
    const isCompleted = weeklyQuiz !== null && weeklyQuiz.id === completedQuizId;
    logEvent(isCompleted ? 'btn_quiz_reopen' : 'btn_quiz_first');
    router.navigate(isCompleted ? '/weekly-quiz-unavailable' : '/weekly-quiz-intro');
  };

  return (
    <CardsSection title={t('weeklyQuiz:sectionTitle')}>
      {!weeklyQuiz && isAwaited ? (
        <CardToCome />
      ) : (
        <SpotlightCard
          subtitle={`${t('common:week')} ${weeklyQuiz?.week ?? 0}`}
          title={t('weeklyQuiz:sectionDescription')}
          buttonTitle={t('weeklyQuiz:sectionButtonTitle')}
          imageSource={imageAssets.weeklyQuizSectionBanner}
          onPress={openQuiz}
        />
      )}
    </CardsSection>
  );
}
