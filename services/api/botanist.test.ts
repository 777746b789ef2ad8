import { plants } from '../catalogue';
import { adviseOn } from './botanist';
import type { Remark } from './safety';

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
  const answer = adviseOn(
    question,
    earlier.map((text) => ({ role: 'user', text })),
  );
  for (const part of says) expect(answer).toMatch(part);
  expect(answer).not.toMatch(never);
});

const warning = /^I can't tell .* Keep it away from children and pets.* call a vet or a poison centre/s;
const harmless = (name: string) => new RegExp(`^\\*\\*${name}:\\*\\* It is not known to be harmful`);
const onlyHarmless = /^These are safe for children and pets(?!.*(Cheese|Pothos|Snake|Aloe|Bunny))/s;

it.each([
  { talk: ['Is my rose safe for dogs?'], says: harmless('Garden Rose') },
  { talk: ['are ORCHIDS toxic'], says: harmless('Moth Orchid') },
  { talk: ['How much light does my basil need, and is it safe for cats?'], says: harmless('Sweet Basil') },
  { talk: ['Is a sago palm safe for my dog?'], says: warning },
  { talk: ['Is a fern safe for my cat?'], says: warning },
  { talk: ['Is a Christmas rose safe for my puppy?'], says: warning },
  { talk: ['Is the rose-of-Sharon safe for my son?'], says: warning },
  { talk: ['Is orchid plant food safe for my cat?'], says: warning },
  { talk: ['Is horse nettle safe for my toddler?'], says: warning },
  { talk: ['My puppy ate some oleander flowers!'], says: warning },
  { talk: ['my orchid', 'chat-images/1/photo.jpg', 'Is it safe for my dog?'], says: warning },
  {
    talk: ['Are roses and oleander safe?'],
    says: /^\*\*Garden Rose:.*I can't tell whether any other plant/s,
  },
  {
    talk: ['my orchid', 'Thanks!', 'How often should I water it?', 'Safe for cats?'],
    says: harmless('Moth Orchid'),
  },
  { talk: ['my orchid', 'Is oleander poisonous for cats?'], says: warning },
  { talk: ['my orchid', 'Is oleander poisonous for cats?', 'Is it safe for my dog?'], says: warning },
  { talk: ['my orchid', 'How do I prune a desert rose?', 'Is that one safe for my dog?'], says: warning },
  { talk: ['my orchid', 'Is it safe if my dog eats rat poison?'], says: warning },
  {
    talk: ['Which plants are easy?', 'Is the second one safe for my cat?'],
    says: /^\*\*Golden Pothos:.*poisonous/,
  },
  { talk: ['I have a puppy. What is a good plant for me?'], says: onlyHarmless },
  { talk: ['What is a good plant for a dark room with a parrot?'], says: onlyHarmless },
  {
    talk: ['Is my rose safe for my grandson?', 'Which plants are easy and love the sun?'],
    says: onlyHarmless,
  },
])('on safety: $talk', ({ talk, says }) => {
  const said: Remark[] = [];
  for (const text of talk) {
    const answer = adviseOn(text, said);
    said.unshift({ role: 'assistant', text: answer }, { role: 'user', text });
  }
  expect(said[0]?.text).toMatch(says);
});

it.each([
  { question: 'What plant is this?', says: /^I can't tell the plant from this photo\. Tell me its name/ },
  { question: 'Is it safe for my dog?', says: warning },
])('on a photo that shows no plant we know: $question', ({ question, says }) => {
  expect(adviseOn(question, [{ role: 'user', text: 'my orchid' }], null)).toMatch(says);
});

it('names the plant on a photo', () => {
  const [violet] = plants.filter(({ name }) => name === 'African Violet');
  expect(adviseOn('Is it safe for my dog?', [], violet)).toMatch(
    /^That looks like \*\*African Violet\*\* .*not known/s,
  );
});
