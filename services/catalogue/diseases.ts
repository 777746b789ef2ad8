export interface Disease {
  id: number;
  picture: string;
  name: string;
  /** What is behind it, shown under its name in lists. */
  cause: string;
  featured?: true;
  overview: string;
  signs: string;
  treatment: string;
  prevention: string;
}

export const diseases: Disease[] = [
  {
    id: 201,
    picture: 'powdery-mildew',
    name: 'Powdery Mildew',
    cause: 'Fungus',
    featured: true,
    overview:
      'A fungus that dusts leaves and buds with white flour. It loves warm days and cool nights and, unlike most fungi, needs no wet leaves to spread.',
    signs:
      'White spots that wipe off at first and then run together. Leaves curl, turn yellow and drop early.',
    treatment:
      'Cut off what is badly affected. Spray the rest once a week with one part milk to nine parts water, in sunshine.',
    prevention:
      'Give plants room for air to pass, water the soil and not the leaves, and go easy on nitrogen.',
  },
  {
    id: 202,
    picture: 'root-rot',
    name: 'Root Rot',
    cause: 'Too much water',
    featured: true,
    overview:
      'Roots that stand in water cannot breathe. They die, fungi move in, and the plant wilts although the soil is wet.',
    signs:
      'Limp or yellow leaves over moist soil, a sour smell, and roots that are brown and soft instead of white and firm.',
    treatment:
      'Take the plant out, cut away every soft root, rinse the rest and pot it into fresh, airy soil. Water again only after a week.',
    prevention:
      'Use pots with holes, empty the saucer after watering and check with a finger before you water.',
  },
  {
    id: 203,
    picture: 'leaf-spot',
    name: 'Leaf Spot',
    cause: 'Fungi and bacteria',
    overview:
      'Brown or black spots, often with a yellow ring. Fungi and bacteria cause them, and drops of water carry them from leaf to leaf.',
    signs: 'Round spots that grow and join. The middle may dry up and fall out.',
    treatment:
      'Remove spotted leaves and put them in the household waste, not on the compost. Keep the foliage dry.',
    prevention: 'Water in the morning, at the base. Space plants so that leaves dry quickly.',
  },
  {
    id: 204,
    picture: 'rust',
    name: 'Rust',
    cause: 'Fungus',
    overview:
      'A fungus named after its colour: orange cushions under the leaves release clouds of spores. Roses, mallows and beans know it well.',
    signs: 'Yellow dots above, orange or brown pustules below. Leaves drop from the bottom upwards.',
    treatment:
      'Pick off affected leaves at once and clear fallen ones. A sulphur spray stops it in the early days.',
    prevention: 'Choose resistant kinds, and do not let leaves stay wet overnight.',
  },
  {
    id: 205,
    picture: 'late-blight',
    name: 'Late Blight',
    cause: 'Water mould',
    overview:
      'The disease that caused the Irish famine. In warm, wet weather it can take tomatoes and potatoes within a week.',
    signs:
      'Grey-green patches that turn brown, a white bloom under the leaf, and hard brown areas on the fruit.',
    treatment:
      'Cut off affected parts in dry weather. If stems are brown, remove the whole plant and pick healthy fruit to ripen indoors.',
    prevention: 'Grow tomatoes under a roof, strip the lowest leaves and never water from above.',
  },
  {
    id: 206,
    picture: 'spider-mites',
    name: 'Spider Mites',
    cause: 'Sap-sucking mites',
    featured: true,
    overview:
      'Tiny relatives of the spider that suck leaf cells dry. Heated winter air is their season: a few become thousands in two weeks.',
    signs: 'Fine pale dots on the leaves and delicate webs in the joints. Mist the plant and the webs show.',
    treatment:
      'Shower the plant, above all under the leaves, and wrap it in a clear bag for a week: damp air stops them. Repeat, or use predatory mites.',
    prevention: 'Keep the air humid and wipe the leaves every other week.',
  },
  {
    id: 207,
    picture: 'aphids',
    name: 'Aphids',
    cause: 'Sap-sucking insects',
    overview:
      'Soft green, black or pink insects in crowds on young shoots. In summer they bear live young without a partner, several a day.',
    signs: 'Curled tips, a sticky film on the leaves, and ants that come to collect it.',
    treatment:
      'Rinse them off with a firm jet. For the rest, spray with a litre of water and a spoonful of soft soap.',
    prevention:
      'Welcome ladybirds, lacewings and tits: each does more than a spray. Do not overfeed with nitrogen.',
  },
  {
    id: 208,
    picture: 'mealybugs',
    name: 'Mealybugs',
    cause: 'Sap-sucking insects',
    overview:
      'They look like tufts of cotton wool in the leaf joints. Under the wax sits an insect that drinks sap and hides well.',
    signs: 'White fluff, sticky leaves and weak growth. Look at the roots too.',
    treatment:
      'Dab each one with a cotton bud dipped in alcohol. Check every week for a month, as the eggs hatch late.',
    prevention: 'Keep new plants apart for two weeks before they join the others.',
  },
  {
    id: 209,
    picture: 'scale-insects',
    name: 'Scale Insects',
    cause: 'Sap-sucking insects',
    overview: 'Small brown bumps that do not move. Each is a shield with a sucking insect beneath it.',
    signs: 'Bumps along stems and veins, honeydew on the leaves and a black mould that grows on it.',
    treatment:
      'Scrape them off with a fingernail or an old toothbrush, then wipe the plant with soapy water. An oil spray smothers the young.',
    prevention: 'Winter citrus, olives and oleander cool and bright: warmth and dim light weaken them.',
  },
  {
    id: 210,
    picture: 'fungus-gnats',
    name: 'Fungus Gnats',
    cause: 'Insects in the soil',
    overview:
      'Small black flies that rise when you water. The adults are a nuisance; their larvae nibble at fine roots.',
    signs: 'Flies around the pot and glassy larvae with black heads in the top layer of soil.',
    treatment:
      'Let the surface dry out, hang up yellow sticky cards and water in nematodes, which eat the larvae.',
    prevention: 'Water from below and cover the soil with a centimetre of sand.',
  },
  {
    id: 211,
    picture: 'sunburn',
    name: 'Leaf Scorch',
    cause: 'Too much sun',
    overview:
      'Leaves that grew indoors have no protection against strong sun. One clear afternoon on the terrace is enough to burn them.',
    signs: 'Pale, papery or brown patches on the side that faces the sun.',
    treatment: 'Move the plant into shade. Burnt patches stay, so cut off only leaves that are mostly brown.',
    prevention: 'Let plants get used to the sun over ten days, beginning with an hour in the morning.',
  },
  {
    id: 212,
    picture: 'chlorosis',
    name: 'Iron Deficiency',
    cause: 'Lack of nutrients',
    overview:
      'Young leaves turn yellow while their veins stay green. The soil often holds enough iron, but lime keeps it locked.',
    signs: 'A green net on yellow leaves, first at the tips of the shoots.',
    treatment:
      'Give an iron chelate with the water and change to rainwater. New leaves turn green within three weeks.',
    prevention: 'Plant hydrangeas, citrus and azaleas into slightly acid soil.',
  },
];
