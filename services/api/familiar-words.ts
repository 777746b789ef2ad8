/**
 * The words that we know in a question on safety. Every list here may be short of a word: the botanist then takes it for
 * an unknown plant, and warns rather than reassures.
 */

const anyOf = (words: string) => words.trim().split(/\s+/).join('|');

export const CHILDREN_AND_PETS = anyOf(`
  (?:grand|step|god|school)?(?:child(?:ren)?|kids?|bab(?:y|ies)|sons?|daughters?) toddlers? infants? newborns? kiddos?
  nieces? nephews? boys? girls? twins
  pets? animals? cats? kitt(?:y|ies|ens?) tomcats? felines? dogs? dogg(?:y|ies|os?) pup(?:s|py|pies)? hounds? canines?
  labradors? retrievers? poodles? terriers? beagles? bulldogs? dachshunds? spaniels? collies? husk(?:y|ies) chihuahuas?
  pugs? corgis? rabbits? bunn(?:y|ies) hamsters? guinea\\spigs? gerbils? ferrets? rats? mouse mice chinchillas? hedgehogs?
  birds? parrots? parakeets? budg(?:ies?|erigars?) cockat(?:oos?|iels?) canar(?:y|ies) chickens? hens? ducks? goose geese
  tortoises? turtles? lizards? geckos? iguanas? reptiles? frogs? goldfish horses? pon(?:y|ies) foals? donkeys? goats?
  sheep lambs? cows? llamas? alpacas? pig(?:s|lets?)?`);

/** They can stand on either side of a plant's name without being part of it. */
const LINKS = anyOf(`
  an? the my your our his her their its this that these those some any all both each and or but so than then as if when
  while because whether either is are was were be been being am do does did done can could will would may might should
  must has have had having isn aren don doesn didn won i we you he she it they him them me us who what which how why there
  here to for with near around by from in on at about not no likes? needs? think eats? eating eaten ate chew(?:s|ed|ing)?
  lick(?:s|ed|ing)? nibbl(?:es?|ed|ing) bit(?:es?|ing|ten)? swallow(?:s|ed|ing)? touch(?:es|ed|ing)? tast(?:es?|ed|ing)
  keep own`);

/** They tell something of a plant after its name. Before it they make it another one: "poison ivy". */
const QUALITIES = anyOf(`
  (?:un)?safe(?:ly)? (?:non)?toxic non poisonous harm(?:s|ful|less)? danger(?:ous)? hurts? kills? deadly edible bad good ok
  okay fine friendly too also really very still even just actually please now
  yesterday today poison(?=\\s(?:my|our|him|her))`);

const OTHERS = anyOf(`
  of photo picture tell know make sick ill much little ones? first second third last hi hello hey thanks? well sure yes
  grow home house flat apartment room bedroom bathroom kitchen garden balcony inside outside indoors outdoors`);

/** What people say besides when they ask how to care for a plant. */
const CARE = anyOf(`
  bought gift water(?:ed|ing)? light sun(?:ny|light)? shade dark bright window(?:sill)? sill soil pots? repot(?:ting)?
  prun(?:e|ing) cut(?:tings?)? trim roots? bloom(?:s|ing)? grow(?:s|ing|th)
  yellow(?:ing)? brown white dry wet limp droop(?:s|y|ing)? wilt(?:s|ed|ing)? spots? spotted tips? edges? curl(?:s|ing)?
  drop(?:s|ping)? los(?:es?|ing) fall(?:s|ing)? off up out down again dying die dead help save wrong problem
  look(?:s|ing)? turn(?:s|ing)? get(?:s|ting)? go(?:es|ing)? mist(?:ing)? humidity temperature cold warm winter summer
  spring autumn days? weeks? months? year often many more less long every once twice care easy best right place put where
  start propagat(?:e|ing|ion) healthy happy love great advice explain question`);

const PARTS = 'plants?|flowers?|lea(?:f|ves)|petals?|stems?|bulbs?';
/** "A yellow flower" is none that was spoken of. */
const KNOWN_PARTS = `(?<=\\b(?:the|this|these|that|those|my|our|its)\\s)(?:${PARTS})`;

const whole = (words: string) => `(?<!\\p{L})(?:${words})(?!\\p{L})`;
const familiar = [LINKS, QUALITIES, OTHERS, CHILDREN_AND_PETS, KNOWN_PARTS].join('|');
export const FAMILIAR = new RegExp(whole(familiar), 'gu');
export const FAMILIAR_IN_CARE = new RegExp(whole(`${familiar}|${CARE}`), 'gu');

/** Finds a plant's name where no word beside it can be part of it: a Christmas rose is no rose, nor is a rose of Sharon. */
export function plainly(name: string): RegExp {
  const boundary = '[^\\p{L}\\s§]';
  const before = `(?<=(?:^|${boundary}|${whole(`${LINKS}|of`)})\\s*)(?:(?:new|own|potted|beautiful)\\s)?`;
  const after = `(?:\\s(?:${PARTS}))?(?=\\s*(?:$|${boundary}|${whole(`${LINKS}|${QUALITIES}`)}))`;
  return new RegExp(`${before}${name.replace(/y$/, '(?:y|ie)')}(?:e?s)?${after}`, 'gu');
}
