import { ScrollView, StyleSheet } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedView, Button, Header, Text, TextButton, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { AnswerItem } from './answer-item';
import { leaveQuiz } from './leave-quiz';
import { useBackButton } from './use-back-button';
import { useWeeklyQuiz } from './use-weekly-quiz';

export function WeeklyQuizQuestion() {
  const { bottom } = useSafeAreaInsets();
  const { questions, index, question, selected, select, next, skip } = useWeeklyQuiz();
  useBackButton(leaveQuiz);

  // A quiz without questions leaves only the way back.
  if (!question) {
    return (
      <View flex={1} color={colorTokens.surface.backgroundPrimary}>
        <Header backVisible withBottomBorder onBackPress={leaveQuiz} />
      </View>
    );
  }

  const isLast = index === questions.length - 1;
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header
        backVisible
        withBottomBorder
        onBackPress={leaveQuiz}
        center={`${t('common:question')} ${index + 1}/${questions.length}`}
        RightComponent={<TextButton text={t('common:skip')} onPress={skip} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <AnimatedView key={question.key} entering={FadeIn} exiting={FadeOut} style={styles.question}>
          <Text
            role="heading"
            variant="headline2"
            weight="semibold"
            color={colorTokens.foreground.mediumEmphasis}
          >
            {question.body}
          </Text>
          <View role="radiogroup" space={normalizedSizes.size3}>
            {question.answers.map(({ key, title }) => (
              <AnswerItem
                key={key}
                answer={title}
                isSelected={key === selected?.key}
                onPress={() => select(key)}
              />
            ))}
          </View>
        </AnimatedView>
      </ScrollView>
      <View px={normalizedSizesWidth.size5} pt={normalizedSizes.size3} pb={bottom + normalizedSizes.size5}>
        <Button title={t(isLast ? 'common:complete' : 'common:next')} disabled={!selected} onPress={next} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingVertical: normalizedSizes.size8,
    paddingHorizontal: normalizedSizesWidth.size5,
  },
  question: { gap: normalizedSizes.size8 },
});
