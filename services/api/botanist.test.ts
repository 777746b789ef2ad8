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

const unknown = /^I can't tell .* Keep it away from children and pets.* call a vet or a poison centre/s;
const harmless = (name: string) =>
  new RegExp(
    `^\\*\\*${name}\\*\\* \\(\\*.+\\*\\) is not known to be harmful.*no other plant(?!.*call a vet)`,
    's',
  );
const poisonous = (name: string) => new RegExp(`\\*\\*${name}\\*\\*.* is poisonous.*call a vet`, 's');
const onlyHarmless = /^These are safe for children and pets(?!.*(Cheese|Pothos|Snake|Aloe|Bunny))/s;

it.each([
  { talk: ['are ORCHIDS toxic'], says: harmless('Moth Orchid') },
  { talk: ['do I have to worry about roses with a puppy'], says: harmless('Garden Rose') },
  { talk: ['Is a calathea pet friendly?'], says: harmless('Peacock Plant') },
  { talk: ['Is a Christmas rose safe for my puppy?'], says: poisonous('Christmas rose') },
  { talk: ['Are lilies bad for cats?'], says: poisonous('lily') },
  { talk: ['Is a pencil cactus safe for my cat?'], says: poisonous('pencil cactus') },
  { talk: ['Is horse nettle safe for my dog?'], says: poisonous('horse nettle') },
  { talk: ['Can my goats eat bog rosemary?'], says: poisonous('bog rosemary') },
  { talk: ['Is a moss rose safe for my cat?'], says: poisonous('moss rose') },
  { talk: ['Is my cactus safe for my cat?'], says: unknown },
  { talk: ['My son chewed a tomato leaf'], says: /^\*\*Tomato\*\*.* all but the ripe fruit.*call a vet/s },
  { talk: ['Can horses eat maple leaves?'], says: /^\*\*Japanese Maple\*\*.* deadly to them.*call a vet/s },
  { talk: ['Milo just chewed my sago palm'], says: poisonous('sago palm') },
  {
    talk: ['My rabbit ate my spider plant'],
    says: /^\*\*Spider Plant.* not known to be harmful.*call a vet/s,
  },
  { talk: ['Is a fern safe for my cat?'], says: unknown },
  { talk: ['My puppy ate some flowers!'], says: unknown },
  { talk: ['How much light does my basil need, and is it safe for cats?'], says: /not known .*Full sun/s },
  // A child, a pet or "safe" beside a question on care.
  { talk: ['My daughter gave me an orchid. How often should I water it?'], says: /^Every 7–10 days[^*]*$/ },
  { talk: ['Is it safe to move my orchid outside when it gets cold?'], says: /^18–28 °C[^*]*$/ },
  { talk: ['How do I care for a baby spider plant?'], says: /^## Spider Plant(?!.*not known)/s },
  {
    talk: ['Our dog loves lying next to the lavender. When do I prune it?'],
    says: /^Cut it .*English Lavender\*\* .* cats and dogs ill(?!.*call a vet)/s,
  },
  { talk: ['How do I water a sago palm?'], says: /^That depends on the plant/ },
  { talk: ['Meine Katze hat Pothos gefressen!'], says: /^## Golden Pothos.* is poisonous/s },
  // What is meant without being named.
  { talk: ['Is a spider plant safe for cats?', 'and oleander?'], says: poisonous('oleander') },
  { talk: ['Is a spider plant safe for cats?', 'and a peace lily?'], says: poisonous('Peace Lily') },
  { talk: ['Is a spider plant safe for cats?', 'and bluebells?'], says: unknown },
  { talk: ['my orchid', 'Thanks!', 'How do I water it?', 'Safe for cats?'], says: harmless('Moth Orchid') },
  { talk: ['my orchid', 'Is bluebell poisonous for cats?', 'Is it safe for my dog?'], says: unknown },
  {
    talk: ['my orchid', 'How do I prune a desert rose?', 'Is that one safe for my dog?'],
    says: poisonous('desert rose'),
  },
  {
    talk: ['Which plants are easy?', 'How much light for the second one?', 'Is it safe for my cat?'],
    says: poisonous('Golden Pothos'),
  },
  { talk: ['looking for a pet friendly houseplant'], says: onlyHarmless },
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
  { question: 'Is it safe for my dog?', says: unknown },
])('on a photo that shows no plant we know: $question', ({ question, says }) => {
  expect(adviseOn(question, [{ role: 'user', text: 'my orchid' }], null)).toMatch(says);
});

it('names the plant on a photo', () => {
  const [violet] = plants.filter(({ name }) => name === 'African Violet');
  expect(adviseOn('Is it safe for my dog?', [], violet)).toMatch(
    /^That looks like \*\*African Violet\*\* .*not known/s,
  );
});
