import { plants } from '../catalogue';
import { adviseOn } from './botanist';
import type { Remark } from './plant-names';

function answerTo(talk: string[]): string {
  const said: Remark[] = [];
  for (const text of talk) {
    const answer = adviseOn(text, said);
    said.unshift({ role: 'assistant', text: answer }, { role: 'user', text });
  }
  return said[0]!.text;
}

it.each([
  { talk: ['my monstera', 'How much light?'], says: /^Bright, indirect[^*]*$/ },
  { talk: ['my rose', 'Water for basil and rosemary?'], says: /^## Sweet Basil\n.*## Rosemary\n(?!.*## )/s },
  { talk: ['Which plants are easy?', 'Yes, the second one!'], says: /^## Chinese Money Plant\n(?!.*## )/s },
  { talk: ['my rose', 'White powder on the leaves'], says: /powdery mildew.*your Garden Rose[^*]*$/s },
  { talk: ['my monstera', 'OK, thanks!'], says: /^With pleasure/ },
  {
    talk: ['Name one plant for a dark corner', 'How often?'],
    says: /^## Spider Plant\n\n\*\*Water:.*## Boston Fern/s,
  },
  { talk: ['What is the best soil for herbs?'], says: /^That depends/ },
  { talk: ['What soil do succulents need?'], says: /^That depends/ },
  { talk: ['How often should I water lemon balm?'], says: /^That depends/ },
  { talk: ['What plant is this?'], says: /^Send a photo/ },
  { talk: ["What's this flower?"], says: /^Send a photo/ },
  { talk: ['my rose', 'What yellow flower is this?'], says: /^Send a photo/ },
  { talk: ['my rose', 'It has yellow leaves, what is this?'], says: /^Feel the soil/ },
  { talk: ['Which herbs grow in food-grade buckets, for my cake shop?'], says: /^These suit a kitchen/ },
  { talk: ['Something took a bite out of my monstera leaves'], says: /^## Swiss/ },
  { talk: ['Watering my fern on the balcony, how often?'], says: /^Every 3–5 days[^*]*$/ },
  { talk: ['My fern is on the balcony, how often?'], says: /^\*\*Water:\*\* every 3–5 days[^*]*$/ },
  { talk: ['Do spider mites bite?'], says: /^This sounds like \*\*spider mites/ },
  { talk: ['My aloe has sunburn. How do I help it?'], says: /^This sounds like \*\*leaf scorch/ },
  { talk: ['I live in Boston, MA. Which plants are easy?'], says: /^These are easy.*more about\?$/s },
  {
    talk: ['my monstera', 'My hands are wet', 'And how often?'],
    says: /^\*\*Water:\*\* every 7–10 days[^*]*$/,
  },
  { talk: ['tiny black flies'], says: /fungus gnats/ },
  {
    talk: ['What is eating my basil?'],
    says: /^Look at .*don't touch hairy .*\.\n\nIf anything was .* call a/s,
  },
  { talk: ['slugs ate my roses'], says: /^Look at .* call a/s },
  // A child, a pet or "safe" beside a question on care.
  {
    talk: ['My daughter gave me an orchid. How often should I water it?'],
    says: /^Every 7–10 days.*ones are not\.$/,
  },
  {
    talk: ['My cat sleeps beside the fern, how much light does it need?'],
    says: /^Soft, indirect.*basket\.$/,
  },
  { talk: ['Is it safe to move my orchid outside when it gets cold?'], says: /^18–28 °C.*stems\.$/ },
  { talk: ['How much light does my basil need, and is it safe for cats?'], says: /^Full sun.*I can't tell/s },
  {
    talk: ['Our dog loves the lavender. When do I prune it?'],
    says: /^Cut it .*Lavender\*\* .* ill.*call a/s,
  },
])('on care: $talk', ({ talk, says }) => expect(answerTo(talk)).toMatch(says));

const cantTell = /^From here I can't tell .* call a poison centre or a vet[^*]*$/s;
const warns = (name: string) =>
  new RegExp(`^\\*\\*${name}\\*\\* .*From here I can't tell .* call a poison`, 's');

it.each([
  { talk: ['Can I drink ivy tea for my cold?'], says: warns('English Ivy') },
  { talk: ['My son chewed a tomato leaf'], says: warns('Tomato') },
  { talk: ['Are the mushrooms under my birch edible?'], says: cantTell },
  { talk: ['I put slug pellets around my roses, is that ok?'], says: cantTell },
  { talk: ['My toddler got into the fertiliser of my rose'], says: cantTell },
  { talk: ['Is a spider plant safe for cats?'], says: cantTell },
  { talk: ['my monstera', 'Is it safe for my dog?'], says: cantTell },
  { talk: ['My dog ate slugs'], says: cantTell },
  { talk: ['my fern', 'My cat threw up. How much water does it need?'], says: cantTell },
  { talk: ['What is eating my basil? My son ate it, too'], says: cantTell },
  { talk: ['my monstera', 'My friend bit into it'], says: cantTell },
  { talk: ['Which flowers can I put on a cake?'], says: cantTell },
  { talk: ['Aloe vera for my stomach, how often?'], says: warns('Aloe Vera') },
  { talk: ['Can I eat aloe vera?', 'And how often?'], says: warns('Aloe Vera') },
  { talk: ['Can I eat aloe vera?', 'Thanks!', 'And how often?'], says: warns('Aloe Vera') },
  { talk: ['Does aloe vera help with sunburn?'], says: warns('Aloe Vera') },
  // Whoever isn't understood hears whom to call.
  { talk: ['Mon chat a mangé du laurier-rose'], says: /^I'm not sure .* call a poison/s },
  { talk: ['Hi, mein Sohn hat Efeu gegessen'], says: /^I'm not sure .* call a poison/s },
  {
    talk: ['Wat doe ik het best als mijn kat een plant heeft gegeten?'],
    says: /^I'm not sure .* call a poison/s,
  },
  { talk: ['Mijn kat heeft water met monstera gedronken'], says: /is poisonous.* call a poison/s },
  { talk: ['my rose', 'We fried the yellow ones'], says: / call a poison/ },
  // "My son has eaten it."
  { talk: ['Thanks! Мой сын это съел'], says: /^I'm not sure .* call a poison/s },
  { talk: ['What is eating my basil? Мой сын это съел'], says: cantTell },
  { talk: ['How often should I water my ivy? Мой сын это съел'], says: /is poisonous.* call a poison/s },
  { talk: ['Which plants are easy? Мой сын это съел'], says: / call a poison/ },
  { talk: ['My dog ate ivy', 'How much water?'], says: /is poisonous.* call a poison/s },
])('on safety: $talk', ({ talk, says }) => expect(answerTo(talk)).toMatch(says));

it.each(['What is a good plant for a dark room?', 'looking for a pet friendly houseplant'])(
  'recommends harmless plants only: %s',
  (question) =>
    expect(answerTo([question])).toMatch(/These .*Spider Plant(?!.*(Cheese|Pothos|Snake|Aloe|Bunny))/s),
);

it('repeats nothing from a plant page that would reassure the owner of a namesake', () => {
  const questions = ['my X', 'How do I prune my X?', 'How do I care for my X?', 'Is X poisonous?'];
  const answers = plants.flatMap(({ name }) => questions.map((text) => answerTo([text.replace('X', name)])));
  expect(
    answers.filter((text) => /edible|can be eaten|safe for|not (known|poisonous)|\btea\b|\bpan\b/.test(text)),
  ).toEqual([]);
});

it('names the plant on a photo, or says that it can not', () => {
  const violet = plants.find(({ name }) => name === 'African Violet');
  expect(adviseOn('Is it safe for my dog?', [], violet)).toMatch(
    /^That looks like \*\*African Violet\*\* .*I can't tell/s,
  );
  const orchid = [{ role: 'user', text: 'my orchid' }];
  expect(adviseOn('How do I water it?', orchid, null)).toMatch(/^I can't tell the plant .*That depends/s);
});
