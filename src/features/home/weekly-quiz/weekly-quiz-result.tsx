import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { AppIcon, Button, Header, Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { leaveQuiz } from './leave-quiz';
import { ResultItem } from './result-item';
import { selectWeeklyQuiz, setCompletedQuizId } from './slice';
import { useBackButton } from './use-back-button';

const MEDAL_SIZE = normalize(230, 'height');
// The medal hangs from the top of its square and leaves this much of it empty.
const MEDAL_FOOT = normalize(50, 'height');

/** Whoever sees it has taken the quiz, even if every question was skipped. */
export function WeeklyQuizResult() {
  const { bottom } = useSafeAreaInsets();
  const { weeklyQuiz, quizResult } = useAppSelector(selectWeeklyQuiz);
  // The next one may arrive while this page is open, and has not been taken.
  const [quiz] = useState(weeklyQuiz);
  const { totalCorrectAnswers, answers } = quizResult;
  const dispatch = useAppDispatch();
  useBackButton(leaveQuiz);
  useEffect(() => logEvent('lnd_quiz_result'), []);

  const quizId = quiz?.id;
  useEffect(() => {
    if (quizId !== undefined) dispatch(setCompletedQuizId(quizId));
  }, [quizId, dispatch]);

  const isAllCorrect = totalCorrectAnswers === quiz?.questions.length;
  const isNoneCorrect = quiz !== null && totalCorrectAnswers === 0;
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header backVisible withBottomBorder onBackPress={leaveQuiz} center={t('common:congratulations')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.top}>
          {isNoneCorrect ? (
            <AppIcon size={normalize(100, 'height')} />
          ) : (
            <Animation source={animationAssets.bronzeMedal} loop={false} style={styles.medal} />
          )}
        </View>
        <View centerX space={normalizedSizes.size2} px={normalizedSizesWidth.size9}>
          <Text role="heading" variant="headline" weight="bold" center>
            {`${t(isNoneCorrect ? 'weeklyQuiz:wrongTitle' : 'common:congratulations')}!`}
          </Text>
          <Text weight="medium" center>
            {t(isNoneCorrect ? 'weeklyQuiz:wrongSubtitle' : 'weeklyQuiz:result.subtitle')}
          </Text>
          <Text variant="callout" color={colorTokens.foreground.mediumEmphasis} center>
            {t('weeklyQuiz:result.description1', {
              correctCount: totalCorrectAnswers,
              totalCount: answers.length,
            })}
          </Text>
          {!isAllCorrect && (
            <Text variant="callout" color={colorTokens.foreground.mediumEmphasis} center>
              {t('weeklyQuiz:result.description2')}
            </Text>
          )}
        </View>
        <View space={normalizedSizes.size4}>
          {answers.map(({ id, title, isCorrect }, index) => (
            <ResultItem key={id} answer={`${index + 1}- ${title}`} isCorrect={isCorrect} />
          ))}
        </View>
      </ScrollView>
      <View px={normalizedSizesWidth.size5} pt={normalizedSizes.size3} pb={bottom + normalizedSizes.size5}>
        <Button title={t('common:close')} onPress={leaveQuiz} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: normalizedSizes.size8,
    paddingBottom: normalizedSizes.size5,
    paddingHorizontal: normalizedSizesWidth.size5,
  },
  top: { alignItems: 'center', justifyContent: 'flex-end', height: MEDAL_SIZE - MEDAL_FOOT },
  medal: { width: MEDAL_SIZE, height: MEDAL_SIZE, marginBottom: -MEDAL_FOOT },
});
