export interface Article {
  id: number;
  picture: string;
  title: string;
  subtitle: string;
  content: string;
}

export const articles: Article[] = [
  {
    id: 401,
    picture: 'article-watering',
    title: 'Water Less, and Better',
    subtitle: 'Plant care',
    content: `More houseplants drown than dry out. Roots need air, and soil that never dries has none left to give.

## Ask the soil, not the calendar

Push a finger two knuckles deep into the pot. If it comes out clean and dry, water. If soil sticks to it, wait. After a few weeks you will know it by the weight of the pot alone.

## Water until it runs through

A sip on the surface reaches only the top of the roots. Pour slowly until water comes out below, wait ten minutes and empty the saucer.

## Follow the season

- **Spring and summer:** plants grow and drink.
- **Autumn:** stretch the time between waterings.
- **Winter:** most plants need half as much, succulents next to nothing.`,
  },
  {
    id: 402,
    picture: 'article-light',
    title: 'How Much Light Is Bright Light?',
    subtitle: 'Know your home',
    content: `Our eyes adapt so well that a dark corner seems only a little dimmer than the window. To a plant it can be a hundred times darker.

## The shadow test

Hold your hand a foot above the place at noon and look at its shadow.

1. **Sharp and dark:** direct sun. For cacti, herbs and citrus.
2. **Soft but clear:** bright, indirect light. For most houseplants.
3. **Hardly visible:** low light. For snake plants, ZZ plants and pothos.

## Every step counts

Two metres from the window only about a tenth of the light is left. If a plant grows long and pale, move it one step closer rather than feeding it more.`,
  },
  {
    id: 403,
    picture: 'article-repotting',
    title: 'A New Pot Without Tears',
    subtitle: 'Step by step',
    content: `Early spring is the time: the plant wakes up and mends its roots quickly.

## Does it need one?

Roots that grow out of the hole, water that runs straight through or a plant that tips over are good reasons. Otherwise leave it alone.

## How to do it

1. Water the plant the day before.
2. Choose a pot two fingers wider, not more.
3. Loosen the outer roots and cut off brown, soft ones.
4. Set it at the same height as before and fill up around it.
5. Water, and keep it out of the sun for a week.

Do not feed for six weeks. Fresh soil holds enough.`,
  },
  {
    id: 404,
    picture: 'article-pets',
    title: 'A Green Home That Is Safe for Pets',
    subtitle: 'Cats and dogs',
    content: `Cats nibble and puppies dig. Some of the most popular houseplants carry needle-like crystals that burn the mouth.

## Good company

Spider plant, Boston fern, areca palm, Chinese money plant, African violet and moth orchid are all harmless.

## Better up high, or elsewhere

Pothos, peace lily, aloe and ivy can make animals ill. True lilies are deadly for cats, pollen included, and do not belong in a home with one.

## If something was eaten

Take a photo of the plant, remove what is left in the mouth and call your vet. Do not make the animal vomit.`,
  },
  {
    id: 405,
    picture: 'article-cuttings',
    title: 'One Plant, Many Plants',
    subtitle: 'Propagation',
    content: `Nothing makes a gardener prouder than a plant that cost nothing.

## In water

Cut just below a node, the small bump where a leaf sits. Remove the lower leaves and stand the cutting in a glass. Change the water every week. When the roots are as long as a finger, plant it.

## In soil

Succulents prefer it dry: let the cut heal for two days, then set it on sandy soil.

## By division

Ferns, peace lilies and calatheas are pulled apart with both hands. It looks rough, but they like it.`,
  },
  {
    id: 406,
    picture: 'article-bees',
    title: 'A Balcony for Bees',
    subtitle: 'Outdoors',
    content: `One square metre is enough to feed bumblebees, wild bees and butterflies from March to October.

## Something for every month

- **March to May:** crocus, grape hyacinth, rosemary
- **June to August:** lavender, thyme, chamomile, borage
- **September and October:** sedum, asters, ivy in flower

## What helps most

Choose single flowers: in double ones the way to the nectar is closed. Leave hollow stems standing over winter, since many wild bees sleep inside. And put out a shallow dish of water with a few stones to land on.`,
  },
];

export interface Tip {
  id: number;
  picture: string;
  month: string;
  title: string;
  content: string;
}

export const tips: Tip[] = [
  {
    id: 501,
    picture: 'tip-morning',
    month: 'July',
    title: 'Water at Sunrise',
    content:
      'In the morning the soil is cool and hardly anything evaporates. Leaves dry before noon, which keeps fungi away.\n\nWater the soil and not the plant, and better **twice a week thoroughly** than a little every day: roots follow the water down.',
  },
  {
    id: 502,
    picture: 'tip-turn',
    month: 'March',
    title: 'Turn the Pot',
    content:
      'Plants lean to the window. A quarter turn with every watering keeps them straight.\n\nFlowering orchids and cacti in bud are the exception: they drop their buds when the light comes from another side.',
  },
  {
    id: 503,
    picture: 'tip-coffee',
    month: 'April',
    title: 'Coffee for Roses',
    content:
      'Dried coffee grounds carry nitrogen and a little acid. Work a handful into the soil around roses, hydrangeas and tomatoes once a month.\n\nLet the grounds **dry first**, or they go mouldy. Do without them where a dog digs: caffeine is poisonous to it.',
  },
  {
    id: 504,
    picture: 'tip-shower',
    month: 'January',
    title: 'A Plant Shower',
    content:
      'Dust takes light away from the leaves, and dry heated air invites spider mites. Once a month, put your plants under a lukewarm shower.\n\nPull a bag over the pot so that the soil stays in it. Wipe plants with furry leaves with a dry brush instead.',
  },
  {
    id: 505,
    picture: 'tip-mulch',
    month: 'June',
    title: 'Tuck in the Soil',
    content:
      "A layer of grass clippings or straw keeps soil moist, feeds worms and stops weeds. Five centimetres are enough.\n\nLeave a hand's width free around the stem so that it does not rot.",
  },
  {
    id: 506,
    picture: 'tip-bulbs',
    month: 'October',
    title: 'Plant Spring in Autumn',
    content:
      'Tulips, crocuses and daffodils go into the ground before the first frost, three times as deep as the bulb is high.\n\nPlant them in groups of ten. One here and one there gets lost.',
  },
  {
    id: 507,
    picture: 'tip-ladybird',
    month: 'May',
    title: 'Hire a Ladybird',
    content:
      'A ladybird eats up to fifty aphids a day, and its larva even more. Leave a corner of the garden wild, and they will move in.\n\nDo not spray, not even with soap, while you see their yellow eggs under the leaves.',
  },
  {
    id: 508,
    picture: 'tip-herbs',
    month: 'August',
    title: 'Freeze Your Herbs',
    content:
      'Chop basil, chives and parsley, fill them into an ice cube tray and cover them with olive oil. One cube flavours a pan.\n\nRosemary, thyme and oregano keep their aroma better when **dried**.',
  },
];
