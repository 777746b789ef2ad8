export interface Mushroom {
  id: number;
  picture: string;
  name: string;
  botanicalName: string;
  safety: 'edible' | 'poisonous' | 'deadly';
  /** Warnings stand within the first 260 characters: its page hides the rest at first. */
  description: string;
  underside: string;
  stem: string;
  spores: string;
  cap: string;
  attachment: string;
  life: string;
}

export const mushrooms: Mushroom[] = [
  {
    id: 301,
    picture: 'fly-agaric',
    name: 'Fly Agaric',
    botanicalName: 'Amanita muscaria',
    safety: 'poisonous',
    description:
      'The mushroom of fairy tales, scarlet with white flakes. It grows under birch and spruce from August to November. It is poisonous and causes cramps and delirium. Rain can wash off the flakes, so their absence proves nothing.',
    underside: 'White gills',
    stem: 'White, with a ring and a swollen, scaly base',
    spores: 'White',
    cap: 'Round, then flat, 8–20 cm',
    attachment: 'Free',
    life: 'Partner of birch and spruce',
  },
  {
    id: 302,
    picture: 'porcini',
    name: 'Penny Bun',
    botanicalName: 'Boletus edulis',
    safety: 'edible',
    description:
      "Thick stem, bun-brown cap, nutty smell: the favourite of many collectors. It has pores instead of gills. Leave any with red pores: the devil's bolete is poisonous. The bitter bolete, with pink pores and a dark net on its stem, only spoils the meal.",
    underside: 'White to olive pores',
    stem: 'Stout, pale, with a fine white net',
    spores: 'Olive brown',
    cap: 'Domed, 8–25 cm',
    attachment: 'Notched',
    life: 'Partner of spruce, oak and beech',
  },
  {
    id: 303,
    picture: 'chanterelle',
    name: 'Chanterelle',
    botanicalName: 'Cantharellus cibarius',
    safety: 'edible',
    description:
      'Egg-yellow funnels that smell of apricot. What looks like gills are blunt, forked ridges. Leave any with true gills, thin as paper: the deadly webcap, orange brown in the same moss, destroys the kidneys. The false chanterelle has them, too.',
    underside: 'Forked ridges',
    stem: 'Solid, yellow, narrowing downwards',
    spores: 'Pale yellow',
    cap: 'Funnel with a wavy edge, 3–10 cm',
    attachment: 'Running down the stem',
    life: 'Partner of spruce, pine and beech',
  },
  {
    id: 304,
    picture: 'death-cap',
    name: 'Death Cap',
    botanicalName: 'Amanita phalloides',
    safety: 'deadly',
    description:
      'Half a cap destroys the liver. Sickness begins six to twenty-four hours later, and passes before the liver fails. If you suspect poisoning, call emergency services at once, even when it seems over. Most caps are pale green, a few white. The gills stay white, and a sack surrounds the base of the stem.',
    underside: 'White gills',
    stem: 'Pale, with a ring and a white sack at the base',
    spores: 'White',
    cap: 'Olive green, seldom white, 5–15 cm',
    attachment: 'Free',
    life: 'Partner of oak and beech',
  },
  {
    id: 305,
    picture: 'field-mushroom',
    name: 'Field Mushroom',
    botanicalName: 'Agaricus campestris',
    safety: 'edible',
    description:
      'It grows in rings on pastures. Its gills are pink, later brown. White gills or a sack at the base of the stem, often below ground, mean a death cap or a destroying angel: both are deadly. Leave closed buttons, and those that turn bright yellow when scratched.',
    underside: 'Pink, later brown gills',
    stem: 'White with a thin ring',
    spores: 'Dark brown',
    cap: 'White, domed, 4–10 cm',
    attachment: 'Free',
    life: 'Lives on humus in meadows',
  },
  {
    id: 306,
    picture: 'oyster-mushroom',
    name: 'Oyster Mushroom',
    botanicalName: 'Pleurotus ostreatus',
    safety: 'edible',
    description:
      'Grey-blue shells, one above the other, on dead beech and poplar. Leave thin, white ones on conifers: angel wings have killed people. It appears after the first frost, when other mushrooms are gone, and is easy to grow at home on straw.',
    underside: 'Cream gills',
    stem: 'Short, at the side',
    spores: 'White to lilac',
    cap: 'Shell-shaped, 5–20 cm',
    attachment: 'Running down the stem',
    life: 'Breaks down dead wood',
  },
  {
    id: 307,
    picture: 'morel',
    name: 'Common Morel',
    botanicalName: 'Morchella esculenta',
    safety: 'edible',
    description:
      'A honeycomb on a stalk, found under ash trees in April. Cut lengthwise, it is hollow from top to bottom. It is poisonous raw and must be cooked well. The deadly false morel has folds like a brain and chambers inside.',
    underside: 'Pits like a honeycomb',
    stem: 'Hollow, whitish, grainy',
    spores: 'Cream',
    cap: 'Egg-shaped, 3–12 cm',
    attachment: 'Joined to the stem',
    life: 'Damp woods and old orchards',
  },
  {
    id: 308,
    picture: 'ink-cap',
    name: 'Shaggy Ink Cap',
    botanicalName: 'Coprinus comatus',
    safety: 'edible',
    description:
      'A white, shaggy bell on lawns and roadsides that dissolves into black ink within a day or two. Only young ones with white gills are eaten, within hours of picking. The common ink cap, grey and smooth, is poisonous with alcohol, even days later.',
    underside: 'White gills that turn to ink',
    stem: 'Tall, hollow, with a loose ring',
    spores: 'Black',
    cap: 'Cylinder with shaggy scales, 5–15 cm',
    attachment: 'Free',
    life: 'Lives on rich, disturbed soil',
  },
];
