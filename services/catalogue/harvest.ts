/** A thing with a picture of its own, told of on the pages of several harvest plants. */
type Entry = [name: string, description: string, picture: string];
type Dimension = [size: number, measurement: string];

export interface HarvestPlant {
  id: number;
  picture: string;
  name: string;
  botanicalName: string;
  category: 'Vegetables' | 'Fruits' | 'Herbs';
  sun: string;
  water: string;
  season: string;
  isHardy: boolean;
  soil: string;
  germination: Dimension;
  harvest: Dimension;
  spacing: Dimension;
  depth: Dimension;
  height: Dimension;
  description: string;
  varieties: Entry[];
  companions: Entry[];
  rivals: Entry[];
  nutrients: Entry[];
  pests: Entry[];
  diseases: Entry[];
  helpers: Entry[];
  sowing: string;
  picking: string;
}

const basil: Entry = ['Basil', 'Its scent confuses whitefly', 'harvest-basil'];
const carrot: Entry = ['Carrot', 'Loosens the soil with its root', 'item-carrot'];
const garlic: Entry = ['Garlic', 'Keeps fungi and voles away', 'item-garlic'];
const lettuce: Entry = ['Lettuce', 'Shades the soil and is gone in time', 'item-lettuce'];
const onion: Entry = ['Onion', 'Its smell leads pests astray', 'item-onion'];
const marigold: Entry = ['Marigold', 'Clears the soil of nematodes', 'item-marigold'];
const cucumber: Entry = ['Cucumber', 'Needs the same food and room', 'item-cucumber'];
const broccoli: Entry = ['Broccoli', 'Takes more than its share of food', 'item-broccoli'];
const mint: Entry = ['Mint', 'Smothers slower neighbours', 'harvest-mint'];

const bees: Entry = ['Bumblebees', 'Shake the pollen loose', 'item-bee'];
const ladybirds: Entry = ['Ladybirds', 'Eat up to fifty aphids a day', 'item-ladybird'];
const worms: Entry = ['Earthworms', 'Carry air and food to the roots', 'item-worm'];
const butterflies: Entry = ['Butterflies', 'Visit the flowers at noon', 'item-butterfly'];

const snails: Entry = ['Slugs', 'Collect them at dusk; copper tape keeps them out of pots', 'item-snail'];
const caterpillars: Entry = [
  'Caterpillars',
  'Pick them off and cover the bed with a net',
  'item-caterpillar',
];
const aphids: Entry = ['Aphids', 'Rinse them off with a firm jet of water', 'aphids'];
const mites: Entry = ['Spider Mites', 'Shower the leaves from below', 'spider-mites'];

const blight: Entry = ['Late Blight', 'Keep the leaves dry and remove brown ones at once', 'late-blight'];
const mildew: Entry = ['Powdery Mildew', 'Spray with one part milk to nine parts water', 'powdery-mildew'];
const rust: Entry = ['Rust', 'Clear fallen leaves and give the plants more room', 'rust'];
const rot: Entry = ['Root Rot', 'Loosen heavy soil and water less', 'root-rot'];

const vitaminC: Entry = ['Vitamin C', "Strengthens the body's defences", 'nutrient-vitamin-c'];
const vitaminA: Entry = ['Vitamin A', 'Good for eyes and skin', 'nutrient-vitamin-a'];
const fibre: Entry = ['Fibre', 'Keeps the gut busy', 'nutrient-fibre'];
const potassium: Entry = ['Potassium', 'Helps heart and muscles', 'nutrient-potassium'];
const iron: Entry = ['Iron', 'Carries oxygen through the body', 'nutrient-iron'];

export const harvestPlants: HarvestPlant[] = [
  {
    id: 601,
    picture: 'harvest-tomato',
    name: 'Tomato',
    botanicalName: 'Solanum lycopersicum',
    category: 'Vegetables',
    sun: 'Full sun',
    water: 'Every 1–2 days',
    season: 'May – October',
    isHardy: false,
    soil: '6.0–6.8',
    germination: [7, 'days'],
    harvest: [75, 'days'],
    spacing: [60, 'cm'],
    depth: [1, 'cm'],
    height: [180, 'cm'],
    description:
      'The queen of the summer garden. Two plants on a sheltered balcony are enough for salad every other day.',
    varieties: [
      ['San Marzano', 'Long and meaty, for sauce', 'harvest-tomato'],
      ['Cherry', 'Small, sweet and early', 'item-cherry-tomato'],
      ['Beefsteak', 'Up to half a kilo each', 'harvest-tomato'],
    ],
    companions: [basil, marigold, garlic],
    rivals: [['Potato', 'Shares its diseases', 'item-potato'], cucumber],
    nutrients: [vitaminC, potassium],
    pests: [aphids, mites],
    diseases: [blight],
    helpers: [bees, ladybirds],
    sowing: 'Sow indoors at 22 °C in March and plant out after the last frost, up to the first leaves.',
    picking: 'Pick when the fruit comes off with a light twist. Never keep tomatoes in the fridge.',
  },
  {
    id: 602,
    picture: 'harvest-carrot',
    name: 'Carrot',
    botanicalName: 'Daucus carota subsp. sativus',
    category: 'Vegetables',
    sun: 'Full sun',
    water: 'Twice a week',
    season: 'March – October',
    isHardy: true,
    soil: '6.0–7.0',
    germination: [18, 'days'],
    harvest: [80, 'days'],
    spacing: [5, 'cm'],
    depth: [1.5, 'cm'],
    height: [30, 'cm'],
    description:
      'Sweet roots from deep, loose soil. Patience helps: the seeds take up to three weeks to show.',
    varieties: [
      ['Nantes', 'Blunt, sweet, for every garden', 'harvest-carrot'],
      ['Paris Market', 'Round, for pots and heavy soil', 'harvest-carrot'],
    ],
    companions: [onion, lettuce],
    rivals: [mint],
    nutrients: [vitaminA, fibre],
    pests: [snails, aphids],
    diseases: [mildew],
    helpers: [worms, ladybirds],
    sowing: 'Sow in place, thinly, and mix in a few radishes to mark the row.',
    picking: 'Water the evening before, then they slide out without breaking.',
  },
  {
    id: 603,
    picture: 'harvest-lettuce',
    name: 'Lettuce',
    botanicalName: 'Lactuca sativa',
    category: 'Vegetables',
    sun: 'Sun to half shade',
    water: 'Every 2 days',
    season: 'March – September',
    isHardy: true,
    soil: '6.0–7.0',
    germination: [6, 'days'],
    harvest: [45, 'days'],
    spacing: [25, 'cm'],
    depth: [0.5, 'cm'],
    height: [25, 'cm'],
    description:
      'The quickest reward in the garden. Loose-leaf kinds can be picked again and again for two months.',
    varieties: [
      ['Lollo Rosso', 'Frilly and red', 'harvest-lettuce'],
      ['Romaine', 'Crisp and upright', 'item-lettuce'],
    ],
    companions: [carrot, garlic],
    rivals: [broccoli],
    nutrients: [iron, fibre],
    pests: [snails, aphids],
    diseases: [rot],
    helpers: [ladybirds, worms],
    sowing: 'Sow a short row every three weeks. Above 20 °C the seeds refuse to sprout.',
    picking: 'Take the outer leaves in the morning, when they are full of water.',
  },
  {
    id: 604,
    picture: 'harvest-pepper',
    name: 'Bell Pepper',
    botanicalName: 'Capsicum annuum',
    category: 'Vegetables',
    sun: 'Full sun',
    water: 'Every 2–3 days',
    season: 'May – October',
    isHardy: false,
    soil: '6.0–6.8',
    germination: [14, 'days'],
    harvest: [85, 'days'],
    spacing: [45, 'cm'],
    depth: [1, 'cm'],
    height: [80, 'cm'],
    description:
      'Green ones are simply not ripe yet. Leave them three more weeks and they turn red and sweet.',
    varieties: [
      ['California Wonder', 'Thick walls, ripens red', 'harvest-pepper'],
      ['Yolo', 'Robust and early', 'harvest-pepper'],
    ],
    companions: [basil, carrot],
    rivals: [['Beans', 'Climb over it and take its light', 'item-beans']],
    nutrients: [vitaminC, vitaminA],
    pests: [aphids, mites],
    diseases: [mildew],
    helpers: [bees, ladybirds],
    sowing: 'Sow in February at 25 °C. Break out the very first flower: the plant grows stronger.',
    picking: 'Cut the fruit with scissors, since the branches break easily.',
  },
  {
    id: 605,
    picture: 'harvest-strawberry',
    name: 'Strawberry',
    botanicalName: 'Fragaria × ananassa',
    category: 'Fruits',
    sun: 'Full sun',
    water: 'Every 2–3 days',
    season: 'May – July',
    isHardy: true,
    soil: '5.5–6.5',
    germination: [21, 'days'],
    harvest: [60, 'days'],
    spacing: [30, 'cm'],
    depth: [0.5, 'cm'],
    height: [20, 'cm'],
    description:
      'Grown for the child in everybody. Planted in August, it fruits well in the very next summer.',
    varieties: [
      ['Mara des Bois', 'Tastes of wild strawberries', 'harvest-strawberry'],
      ['Senga Sengana', 'Dark red, best for jam', 'harvest-strawberry'],
    ],
    companions: [garlic, lettuce, onion],
    rivals: [broccoli],
    nutrients: [vitaminC, fibre],
    pests: [snails, mites],
    diseases: [mildew, rot],
    helpers: [bees, butterflies],
    sowing: 'Buy young plants in August and set them so that the heart stays above the soil.',
    picking: 'Pick with the green cap on, when they are red to the tip. They do not ripen afterwards.',
  },
  {
    id: 606,
    picture: 'harvest-blueberry',
    name: 'Blueberry',
    botanicalName: 'Vaccinium corymbosum',
    category: 'Fruits',
    sun: 'Full sun',
    water: 'Every 2 days',
    season: 'July – September',
    isHardy: true,
    soil: '4.0–5.0',
    germination: [60, 'days'],
    harvest: [90, 'days'],
    spacing: [120, 'cm'],
    depth: [0.5, 'cm'],
    height: [150, 'cm'],
    description:
      'White bells in May, blue fruit in August, red leaves in October: three plants in one. It needs acid soil and rainwater.',
    varieties: [
      ['Bluecrop', 'Large fruit, reliable', 'harvest-blueberry'],
      ['Duke', 'Ripens first, in early July', 'harvest-blueberry'],
    ],
    companions: [['Hydrangea', 'Loves the same acid soil', 'hydrangea-2'], marigold],
    rivals: [broccoli],
    nutrients: [vitaminC, fibre],
    pests: [caterpillars],
    diseases: [rust],
    helpers: [bees, worms],
    sowing: 'Plant a potted bush in autumn into pure ericaceous soil. Two kinds side by side bear more.',
    picking: 'Wait a week after the berries turn blue, for that is when they become sweet.',
  },
  {
    id: 607,
    picture: 'harvest-lemon',
    name: 'Lemon',
    botanicalName: 'Citrus × limon',
    category: 'Fruits',
    sun: 'Full sun',
    water: 'Every 3–5 days',
    season: 'All year',
    isHardy: false,
    soil: '5.5–6.5',
    germination: [21, 'days'],
    harvest: [9, 'months'],
    spacing: [200, 'cm'],
    depth: [1, 'cm'],
    height: [200, 'cm'],
    description: 'One tree in a pot gives a dozen lemons a year and fills the terrace with scent.',
    varieties: [
      ['Meyer', 'Mild and nearly sweet', 'harvest-lemon'],
      ['Four Seasons', 'Flowers all year', 'harvest-lemon'],
    ],
    companions: [marigold, ['Lavender', 'Brings the bees', 'lavender-2']],
    rivals: [mint],
    nutrients: [vitaminC, potassium],
    pests: [mites, aphids],
    diseases: [rot],
    helpers: [bees, ladybirds],
    sowing: 'Buy a grafted plant: one grown from a seed takes up to ten years to fruit.',
    picking: 'Cut them when they are yellow all over and give a little to the thumb.',
  },
  {
    id: 608,
    picture: 'harvest-basil',
    name: 'Basil',
    botanicalName: 'Ocimum basilicum',
    category: 'Herbs',
    sun: 'Full sun',
    water: 'Every 1–2 days',
    season: 'May – September',
    isHardy: false,
    soil: '6.0–7.5',
    germination: [8, 'days'],
    harvest: [40, 'days'],
    spacing: [25, 'cm'],
    depth: [0, 'cm'],
    height: [45, 'cm'],
    description: 'The scent of July. Pinch out the flowers and it keeps making leaves until autumn.',
    varieties: [
      ['Genovese', 'The one for pesto', 'harvest-basil'],
      ['Thai', 'Purple stems, taste of anise', 'harvest-basil'],
    ],
    companions: [['Tomato', 'Good neighbours in the bed and on the plate', 'harvest-tomato'], marigold],
    rivals: [mint],
    nutrients: [iron, vitaminA],
    pests: [snails, aphids],
    diseases: [rot],
    helpers: [bees, butterflies],
    sowing: 'Press the seeds onto moist soil and do not cover them: they need light.',
    picking: 'Cut whole tips above a pair of leaves.',
  },
  {
    id: 609,
    picture: 'harvest-mint',
    name: 'Mint',
    botanicalName: 'Mentha × piperita',
    category: 'Herbs',
    sun: 'Half shade',
    water: 'Every 2–3 days',
    season: 'April – October',
    isHardy: true,
    soil: '6.0–7.0',
    germination: [14, 'days'],
    harvest: [60, 'days'],
    spacing: [40, 'cm'],
    depth: [0.5, 'cm'],
    height: [60, 'cm'],
    description: 'For tea, tabbouleh and lemonade. Keep it in a pot of its own, or it will own the garden.',
    varieties: [
      ['Moroccan', 'Mild, for green tea', 'harvest-mint'],
      ['Chocolate', 'Dark, with a hint of cocoa', 'harvest-mint'],
    ],
    companions: [
      ['Broccoli', 'Mint hides it from the cabbage white', 'item-broccoli'],
      ['Tomato', 'Mint keeps its pests guessing', 'harvest-tomato'],
    ],
    rivals: [['Chamomile', 'Each weakens the scent of the other', 'chamomile-2']],
    nutrients: [iron, fibre],
    pests: [aphids],
    diseases: [rust],
    helpers: [bees, butterflies],
    sowing: 'Ask a neighbour for a runner. Ten centimetres are enough.',
    picking: 'Cut it to a hand above the soil before it flowers; it grows back within four weeks.',
  },
  {
    id: 610,
    picture: 'harvest-cucumber',
    name: 'Cucumber',
    botanicalName: 'Cucumis sativus',
    category: 'Vegetables',
    sun: 'Full sun',
    water: 'Every day',
    season: 'June – September',
    isHardy: false,
    soil: '6.0–7.0',
    germination: [7, 'days'],
    harvest: [55, 'days'],
    spacing: [50, 'cm'],
    depth: [2, 'cm'],
    height: [200, 'cm'],
    description:
      'Give it warmth, water and a string to climb, and one plant carries a cucumber a day in July.',
    varieties: [
      ['Marketmore', 'Sturdy, for the open bed', 'harvest-cucumber'],
      ['Mini Munch', 'Small ones for a balcony', 'harvest-cucumber'],
    ],
    companions: [basil, lettuce, onion],
    rivals: [['Potato', 'Drinks the water that it needs', 'item-potato']],
    nutrients: [potassium, vitaminC],
    pests: [mites, aphids],
    diseases: [mildew],
    helpers: [bees, ladybirds],
    sowing: 'Sow indoors in April, two seeds to a pot, and keep the stronger plant.',
    picking: 'Cut them young and often: a single yellow one stops the whole plant.',
  },
  {
    id: 611,
    picture: 'harvest-broccoli',
    name: 'Broccoli',
    botanicalName: 'Brassica oleracea var. italica',
    category: 'Vegetables',
    sun: 'Full sun',
    water: 'Every 2 days',
    season: 'April – October',
    isHardy: true,
    soil: '6.5–7.5',
    germination: [6, 'days'],
    harvest: [80, 'days'],
    spacing: [50, 'cm'],
    depth: [1, 'cm'],
    height: [70, 'cm'],
    description: 'What we eat are its buds. After the large head has been cut, small ones follow for weeks.',
    varieties: [
      ['Calabrese', 'One large head, then many small ones', 'harvest-broccoli'],
      ['Purple Sprouting', 'Stands through the winter', 'harvest-broccoli'],
    ],
    companions: [onion, marigold, ['Mint', 'Hides it from the cabbage white', 'harvest-mint']],
    rivals: [['Strawberry', 'Grows poorly beside any cabbage', 'harvest-strawberry']],
    nutrients: [vitaminC, fibre, iron],
    pests: [caterpillars, snails],
    diseases: [rot],
    helpers: [worms, ladybirds],
    sowing: 'Sow in March, and plant the seedlings as deep as their first leaves, with a net above them.',
    picking: 'Cut the head while its buds are still tightly closed, with a hand of the stem.',
  },
  {
    id: 612,
    picture: 'harvest-apple',
    name: 'Apple',
    botanicalName: 'Malus domestica',
    category: 'Fruits',
    sun: 'Full sun',
    water: 'Once a week',
    season: 'August – October',
    isHardy: true,
    soil: '6.0–7.0',
    germination: [90, 'days'],
    harvest: [3, 'years'],
    spacing: [250, 'cm'],
    depth: [2, 'cm'],
    height: [250, 'cm'],
    description:
      'On a weak rootstock a tree stays as low as its gardener and fits along any fence, or into a large tub.',
    varieties: [
      ['Cox Orange', 'Spicy, for connoisseurs', 'harvest-apple'],
      ['Topaz', 'Crisp, and seldom ill', 'harvest-apple'],
    ],
    companions: [garlic, marigold],
    rivals: [['Potato', 'Digging it up hurts the roots of the tree', 'item-potato']],
    nutrients: [fibre, vitaminC],
    pests: [caterpillars, aphids],
    diseases: [mildew, rust],
    helpers: [bees, ladybirds],
    sowing:
      'Plant a grafted tree in November, with the graft a hand above the soil. It needs another kind nearby.',
    picking: 'Lift the apple and turn it: a ripe one comes off with its stalk.',
  },
  {
    id: 613,
    picture: 'harvest-grape',
    name: 'Grape',
    botanicalName: 'Vitis vinifera',
    category: 'Fruits',
    sun: 'Full sun',
    water: 'Once a week',
    season: 'August – October',
    isHardy: true,
    soil: '6.0–7.5',
    germination: [40, 'days'],
    harvest: [3, 'years'],
    spacing: [150, 'cm'],
    depth: [1, 'cm'],
    height: [300, 'cm'],
    description:
      'Shade in summer, sun in winter and sweet fruit in between: a fine roof for a terrace, unless you have a dog. A few grapes can ruin its kidneys.',
    varieties: [
      ['Muscat Bleu', 'Dark, with a scent of nutmeg', 'harvest-grape'],
      ['Venus', 'Without pips', 'harvest-grape'],
    ],
    companions: [basil, ['Lavender', 'Brings the bees', 'lavender-2']],
    rivals: [broccoli],
    nutrients: [potassium, vitaminC],
    pests: [mites],
    diseases: [mildew],
    helpers: [bees, butterflies],
    sowing: 'Plant a young vine in April before a wall that faces south, and lead one shoot upwards.',
    picking: 'Taste first. The colour comes two weeks before the sugar.',
  },
  {
    id: 614,
    picture: 'harvest-chamomile',
    name: 'Chamomile',
    botanicalName: 'Matricaria chamomilla',
    category: 'Herbs',
    sun: 'Full sun',
    water: 'Once a week',
    season: 'May – August',
    isHardy: true,
    soil: '5.6–7.5',
    germination: [10, 'days'],
    harvest: [60, 'days'],
    spacing: [20, 'cm'],
    depth: [0, 'cm'],
    height: [50, 'cm'],
    description: 'Sown once, it comes back by itself every year, and smells of apples when the sun is on it.',
    varieties: [
      ['Bodegold', 'Large flowers, rich in oil', 'harvest-chamomile'],
      ['Zloty Lan', 'Low and even', 'harvest-chamomile'],
    ],
    companions: [onion, ['Broccoli', 'Chamomile feeds the hoverflies that eat its aphids', 'item-broccoli']],
    rivals: [mint],
    nutrients: [potassium, iron],
    pests: [aphids],
    diseases: [mildew],
    helpers: [bees, butterflies, ladybirds],
    sowing: 'Scatter the fine seeds in April and press them down with a board. They need light.',
    picking: 'Comb the flowers off with your fingers at noon, when they are dry and wide open.',
  },
];
