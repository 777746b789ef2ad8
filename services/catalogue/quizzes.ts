import { published } from './media';

type Question = [question: string, rightAnswer: string, ...wrongAnswers: string[]];

const QUESTIONS: Question[] = [
  ['Which houseplant opens its pores at night?', 'Snake plant', 'Boston fern', 'Peace lily', 'Basil'],
  [
    'Why does a Swiss cheese plant have holes?',
    'They let light through to lower leaves',
    'Caterpillars make them',
    'It lacks water',
    'They trap insects',
  ],
  [
    'What turns hydrangeas blue?',
    'Acid soil with aluminium',
    'Cold nights',
    'Copper coins',
    'Plenty of shade',
  ],
  ['Which of these is safe for cats?', 'Spider plant', 'Pothos', 'Peace lily', 'Tulip'],
  [
    'What do white tufts in the leaf joints tell you?',
    'Mealybugs have moved in',
    'The plant will flower',
    'The air is too humid',
    'It needs lime',
  ],
  ['Where do grown sunflowers look?', 'East', 'South', 'West', 'Always at the sun'],
  [
    'What are the true fruits of a strawberry?',
    'The tiny nuts on its skin',
    'The red flesh',
    'The green leaves',
    'It has none',
  ],
  ['When do you plant tulip bulbs?', 'In autumn', 'In spring', 'In summer', 'At any time'],
  ['Which mushroom is deadly?', 'Death cap', 'Penny bun', 'Chanterelle', 'Field mushroom'],
];

/** What the quiz promises when it opens. */
const QUESTIONS_PER_QUIZ = 3;
const WEEK = 7 * 24 * 60 * 60 * 1000;

/** This week's quiz first, then last week's; the questions come round again after three weeks. */
export function quizzes(now: Date) {
  // Day 0 of the epoch was a Thursday: counted from the Monday before, weeks change on Mondays.
  const count = Math.floor((now.getTime() + 3 * (WEEK / 7)) / WEEK);
  return [count, count - 1].map((number, weeksAgo) => {
    const first = (number * QUESTIONS_PER_QUIZ) % QUESTIONS.length;
    const questions = QUESTIONS.slice(first, first + QUESTIONS_PER_QUIZ);
    return {
      id: number,
      key: `weekly-${number}`,
      type: 'weekly',
      week: weekOfYear(new Date(now.getTime() - weeksAgo * WEEK)),
      title: 'Weekly plant quiz',
      locale: 'en',
      ...published,
      questions: questions.map((question, index) => describe(question, index, number)),
    };
  });
}

function describe([body, ...answers]: Question, index: number, quiz: number) {
  const described = answers.map((title, position) => ({
    id: index * 10 + position + 1,
    key: `answer-${index}-${position}`,
    title,
    isRightAnswer: position === 0,
  }));
  // Shifted by question and quiz, so that the right answer has no place of its own.
  const shift = (index * 3 + quiz + 1) % described.length;
  return {
    key: `question-${index}`,
    body,
    answers: [...described.slice(shift), ...described.slice(0, shift)],
  };
}

/** The number that the application gives the week of this day: weeks begin on Sunday, the first one holds 1 January. */
function weekOfYear(day: Date): number {
  // A week that spans the turn of the year belongs to the new one, like its Saturday.
  const saturday = new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate() + 6 - day.getDay()));
  return Math.floor((saturday.getTime() - Date.UTC(saturday.getUTCFullYear(), 0, 1)) / WEEK) + 1;
}
