import { getVisibleSignOptions } from './sign-options';

const named = (...ids: ('apple' | 'google' | 'facebook' | 'mail')[]) => ids.map((id) => ({ id }));

it.each([
  {
    options: named('apple', 'facebook', 'google'),
    configured: ['mail', 'google', 'apple'],
    shown: ['google'],
  },
  {
    options: named('apple', 'facebook', 'google', 'mail'),
    configured: ['mail', 'google', 'mail', 'carrier pigeon'],
    shown: ['mail', 'google'],
  },
  { options: named('apple', 'mail'), configured: [], shown: ['apple', 'mail'] },
])('shows $shown of what $configured allows', ({ options, configured, shown }) => {
  expect(getVisibleSignOptions(options, configured).map(({ id }) => id)).toEqual(shown);
});
