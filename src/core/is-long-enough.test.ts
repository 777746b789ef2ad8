import { isLongEnough } from './is-long-enough';

it.each([
  { text: '庭', enough: true },
  { text: 'バラ', enough: true },
  { text: 'ねこ', enough: true },
  { text: '장미', enough: true },
  { text: 'Fig', enough: true },
  { text: 'Iv', enough: false },
])('"$text" is long enough: $enough', ({ text, enough }) => {
  expect(isLongEnough(text)).toBe(enough);
});
