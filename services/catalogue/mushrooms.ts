export interface Mushroom {
  id: number;
  picture: string;
  name: string;
  botanicalName: string;
  safety: 'edible' | 'poisonous' | 'deadly';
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
      'Thick stem, bun-brown cap, nutty smell: the favourite of many collectors. It has pores instead of gills. Do not confuse it with the bitter bolete, whose pores turn pink and whose stem carries a dark net.',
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
      'Egg-yellow funnels that smell of apricot, often in groups in the moss. What looks like gills are blunt, forked ridges. The false chanterelle is more orange and has thin, true gills.',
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
      'It causes most deadly mushroom poisonings in the world. Half a cap destroys the liver, and the first signs appear only after six to twenty-four hours. Pale green, with a ring and a sack around the base of the stem. If you suspect poisoning, call emergency services at once.',
    underside: 'White gills',
    stem: 'Pale, with a ring and a white sack at the base',
    spores: 'White',
    cap: 'Olive green, smooth, 5–15 cm',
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
      'The wild cousin of the button mushroom, in rings on pastures after warm rain. Its gills are pink and later chocolate brown, never white. Leave any that turns bright yellow when scratched: it is a poisonous look-alike.',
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
      'Grey-blue shells, one above the other, on dead beech and poplar. It appears when other mushrooms are gone, after the first frost. It is easy to grow at home on straw or coffee grounds.',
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
      'A white, shaggy bell on lawns and roadsides that dissolves into black ink within a day or two. Only young ones with white gills are eaten, within hours of picking.',
    underside: 'White gills that turn to ink',
    stem: 'Tall, hollow, with a loose ring',
    spores: 'Black',
    cap: 'Cylinder with shaggy scales, 5–15 cm',
    attachment: 'Free',
    life: 'Lives on rich, disturbed soil',
  },
];
