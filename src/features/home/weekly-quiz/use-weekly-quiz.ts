import { router, useFocusEffect } from 'expo-router';
import { useEffect, useState } from 'react';
import { logEvent } from '@/analytics';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { addQuizResult, clearQuizResult, selectWeeklyQuiz } from './slice';

const showResult = () => router.replace('/weekly-quiz-result');

/** Walks through the questions. */
export function useWeeklyQuiz() {
  const { weeklyQuiz } = useAppSelector(selectWeeklyQuiz);
  const questions = weeklyQuiz?.questions ?? [];
  const [index, setIndex] = useState(0);
  const [selectedKey, setSelectedKey] = useState<string>();
  const dispatch = useAppDispatch();

  const question = questions[index];
  const selected = question?.answers.find(({ key }) => key === selectedKey);

  // Whoever went back to the intro begins again.
  useEffect(() => void dispatch(clearQuizResult()), [dispatch]);

  // The start's request may bring a shorter quiz while this one is open.
  const isPastEnd = questions.length > 0 && !question;
  useFocusEffect(() => {
    if (isPastEnd) showResult();
  });

  const goOn = () => {
    if (index + 1 >= questions.length) return showResult();
    setIndex(index + 1);
    setSelectedKey(undefined);
  };
  const next = () => {
    if (!selected) return;
    const { id, title, isRightAnswer } = selected;
    dispatch(addQuizResult({ id, title, isCorrect: isRightAnswer }));
    logEvent(`btn_q${index + 1}_next`);
    goOn();
  };
  const skip = () => {
    logEvent(`btn_q${index + 1}_skip`);
    goOn();
  };

  return { questions, index, question, selected, select: setSelectedKey, next, skip };
}
