import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { weeklyQuizAPI } from './endpoints';
import type { WeeklyQuiz } from './schemas';
import { setWeeklyQuiz } from './slice';
import { WeeklyQuizIntro } from './weekly-quiz-intro';
import { WeeklyQuizQuestion } from './weekly-quiz-question';
import { WeeklyQuizResult } from './weekly-quiz-result';
import { WeeklyQuizSection } from './weekly-quiz-section';
import { WeeklyQuizUnavailable } from './weekly-quiz-unavailable';

const quiz = (id: number, questions: number): WeeklyQuiz => ({
  id,
  key: `quiz-${id}`,
  type: 'weekly',
  week: 12,
  title: null,
  locale: null,
  createdAt: null,
  updatedAt: null,
  publishedAt: null,
  questions: Array.from({ length: questions }, (_, index) => ({
    key: `question-${index}`,
    body: `Body ${index + 1}`,
    answers: [
      { id: 10 * index, key: 'a', title: `Right ${index + 1}`, isRightAnswer: true },
      { id: 10 * index + 1, key: 'b', title: `Wrong ${index + 1}`, isRightAnswer: false },
    ],
  })),
});

let store: ReturnType<typeof makeStore>;
let app: ReturnType<typeof renderRouter>;

async function open(...quizzes: unknown[]) {
  answerWith({ '/quizzes?locale=en': { body: envelope(quizzes) } });
  store = makeStore();
  await store.dispatch(weeklyQuizAPI.endpoints.getWeeklyQuiz.initiate());
  app = renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      '(tabs)/home': WeeklyQuizSection,
      'weekly-quiz-intro': WeeklyQuizIntro,
      'weekly-quiz-question': WeeklyQuizQuestion,
      'weekly-quiz-result': WeeklyQuizResult,
      'weekly-quiz-unavailable': WeeklyQuizUnavailable,
    },
    { initialUrl: '/home' },
  );
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
async function press(...texts: string[]) {
  for (const text of texts) {
    fireEvent.press(screen.getByText(text));
    await settle();
  }
}
const start = () => press('Take the Quiz! >', 'Start');
const quizEvents = () =>
  recorded
    .filter(({ sink, name }) => sink === 'analytics' && /quiz|btn_q/.test(name))
    .map(({ name }) => name);

beforeEach(resetPhone);
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it('can be taken once, until another quiz arrives', async () => {
  await open(quiz(7, 3), quiz(6, 3));
  await start();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press('Wrong 1', 'Right 1', 'Next', 'Wrong 2', 'Next', 'Right 3', 'Complete');

  expect(app.getPathname()).toBe('/weekly-quiz-result');
  const shown = ['Congratulations!', 'You answered 2/3 correctly.', '1- Right 1', '2- Wrong 2', '3- Right 3'];
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  await press('Close');
  expect(app.getPathname()).toBe('/home');

  await press('Take the Quiz! >');
  expect(app.getPathname()).toBe('/weekly-quiz-unavailable');
  expect(quizEvents()).toEqual([
    ...['btn_quiz_first', 'lnd_quiz_start', 'btn_quiz_start'],
    ...['btn_q1_next', 'btn_q2_next', 'btn_q3_next', 'lnd_quiz_result', 'btn_quiz_reopen'],
  ]);

  act(() => router.back());
  act(() => void store.dispatch(setWeeklyQuiz(quiz(8, 3))));
  await press('Take the Quiz! >');
  expect(app.getPathname()).toBe('/weekly-quiz-intro');
});

it.each([
  {
    presses: ['Right 1', 'Next', 'Right 2', 'Complete'],
    title: 'Congratulations!',
    score: '2/2',
    isConsoled: false,
  },
  { presses: ['Right 1', 'Next', 'Skip'], title: 'Congratulations!', score: '1/1', isConsoled: true },
  { presses: ['Wrong 1', 'Next', 'Right 2', 'Skip'], title: "Don't worry!", score: '0/1', isConsoled: true },
  { presses: ['Skip', 'Skip'], title: "Don't worry!", score: '0/0', isConsoled: true },
])('$presses: $title $score', async ({ presses, title, score, isConsoled }) => {
  await open(quiz(7, 2));
  await start();
  await press(...presses);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.getByText(`You answered ${score} correctly.`)).toBeOnTheScreen();
  expect(screen.queryByText(/^We have no doubt/) !== null).toBe(isConsoled);
  expect(store.getState().weeklyQuiz.completedQuizId).toBe(7);
});

it('counts no answer twice when somebody goes back and starts again', async () => {
  await open(quiz(7, 2));
  await start();
  await press('Right 1', 'Next');
  act(() => router.back());
  await press('Start', 'Right 1', 'Next', 'Right 2', 'Complete');
  expect(screen.getByText('You answered 2/2 correctly.')).toBeOnTheScreen();
});

it('can be taken when it arrives under the result of the one before', async () => {
  await open(quiz(7, 1));
  await start();
  await press('Right 1', 'Complete');
  act(() => void store.dispatch(setWeeklyQuiz(quiz(8, 1))));
  await press('Close', 'Take the Quiz! >');
  expect(app.getPathname()).toBe('/weekly-quiz-intro');
});

it('ends when a shorter quiz arrives under the question', async () => {
  await open(quiz(7, 3));
  await start();
  await press('Right 1', 'Next');
  act(() => void store.dispatch(setWeeklyQuiz(quiz(8, 1))));
  await settle();
  expect(app.getPathname()).toBe('/weekly-quiz-result');
});

it.each([
  ['no quiz', []],
  ['a quiz that makes no sense', [quiz(7, 3), { id: 6 }]],
  ['a quiz without questions', [quiz(7, 0)]],
])('leaves only the way back from %s', async (_case, quizzes) => {
  await open(...quizzes);
  await start();
  expect(screen.queryByText('Skip')).toBeNull();
  fireEvent.press(screen.getByLabelText('Back'));
  await settle();
  expect(app.getPathname()).toBe('/home');
  expect(store.getState().weeklyQuiz.completedQuizId).toBeNull();
});
