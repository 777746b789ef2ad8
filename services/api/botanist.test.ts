import { adviseOn } from './botanist';

it.each([
  { question: 'How much light?', earlier: ['Bright, indirect.', 'my monstera'], says: [/^Bright, indirect/] },
  {
    question: 'Water for basil and rosemary?',
    earlier: ['my rose'],
    says: [/^## Sweet Basil/, /## Rosemary/],
    never: /Rose\n/,
  },
  { question: 'Thanks!', earlier: ['my monstera'], says: [/pleasure/], never: /monstera|Cheese/i },
  { question: 'asdf qwertz', earlier: ['my monstera'], says: [/not sure/], never: /Cheese/ },
  {
    question: 'Which plants are safe for my cat?',
    earlier: ['my monstera'],
    says: [/Spider Plant/],
    never: /Cheese/,
  },
  {
    question: 'Yes, the second one!',
    earlier: ['- Snake Plant\n- Peace Lily\n- Aloe Vera'],
    says: [/^## Peace Lily/],
    never: /## Snake|## Aloe/,
  },
  { question: 'White powder on the leaves', earlier: ['my rose'], says: [/powdery mildew/, /your .*Rose/] },
])('$question', ({ question, earlier, says, never = /undefined/ }) => {
  const answer = adviseOn(question, earlier);
  for (const part of says) expect(answer).toMatch(part);
  expect(answer).not.toMatch(never);
});
