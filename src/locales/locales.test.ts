/*
 * Checks the translation sets against the English one, which serves as the reference for names and
 * for the marks inside texts. Each set is loaded, flattened into name and text pairs, and put
 * through two tests: one for which names it holds, one for placeholders, tags, line breaks and
 * blank texts. Permitted differences are data, not code: `englishOnly` lists what translations may
 * leave out, and `languages` lists what a single language holds or breaks differently. A new
 * English text therefore fails the first test for the translations until it is either translated
 * or listed.
 */
import { resources } from '.';
import { enTranslations } from './en';

/** What the other languages leave in English: single texts, and whole branches. New texts start here. */
const englishOnly = [
  'common:dayPlural',
  'common:daySingular',
  'common:errors',
  'splash',
  'bugBubble',
  'permissions:calendarPermission',
  'auth:failedToLogin',
  'auth:authenticationFlow',
  'auth:validation.confirmPasswordRequired',
  'settings:plantStatistics',
  'review',
  'userInterviewSheet',
  'identification:premiumOfflineLimitReached',
  'identification:offlinePlantOnly',
  'plantDetail:feedbackQuestion',
  'plantDetail:careGuide.statusCard',
  'myGarden:addToGardenOffline',
  'myGarden:tasks.createTask.reminders.caring',
  'calendarSync',
  'plantStatistics',
  'harvestCategories:title',
  'harvestDetail:sections.beneficialCreatures',
  'harvestDetail:frostTolerance',
  'onboarding:hardRateCta',
  'onboarding:getStartedV3',
  'onboarding:getStartedV5',
  'onboarding:getStarted.v4',
  'onboarding:step1.step1v2',
  'onboarding:step1.step1v3',
  'onboarding:step1.step1v4',
  'onboarding:step2.step2v2',
  'onboarding:step2.step2v3',
  'onboarding:step3.step3v3',
  'onboarding:step4',
];

/**
 * The exceptions granted to one language. Both optional fields default to empty in the tests, so a
 * language without them must leave out everything in `englishOnly` and break its lines exactly as
 * English does.
 */
interface Language {
  /**
   * Expected value of `clipboard:welcomeVerdlet`. It has to differ between languages to be of use,
   * because it is what shows that a code loads its own language.
   */
  welcome: string;
  /** What it translates of the texts above. */
  alsoHolds?: string[];
  /** Texts that are broken into lines in another way than the English ones. */
  lineBreaks?: Record<string, number>;
}

/**
 * Keyed by the same codes as `sets`. Entries in `alsoHolds` are full names or branches and matter
 * only where `englishOnly` covers them too. Numbers in `lineBreaks` are total counts of `\n`, not
 * differences from English: 0 means that the text stands on one line. When an English text gains
 * or loses a break, the counts given here stay in force, while languages without an entry must
 * follow.
 */
const languages: Record<string, Language> = {
  en: { welcome: 'Welcome to Verdlet', alsoHolds: englishOnly },
  cs: {
    welcome: 'Vítejte v aplikaci Verdlet',
    alsoHolds: [
      'common:errors',
      'bugBubble',
      'auth:validation.confirmPasswordRequired',
      'harvestDetail:sections.beneficialCreatures',
    ],
    lineBreaks: { 'careTools:subtitle': 0, 'settings:signUpCard.subtitle': 0 },
  },
  de: {
    welcome: 'Willkommen bei Verdlet',
    lineBreaks: { 'settings:faqSection.section2.description': 0 },
  },
  es: { welcome: 'Te damos la bienvenida a Verdlet' },
  fr: { welcome: 'Bienvenue sur Verdlet' },
  it: { welcome: 'Benvenuti su Verdlet' },
  ja: {
    welcome: 'Verdletへようこそ',
    alsoHolds: ['auth:failedToLogin'],
    lineBreaks: {
      'settings:faqSection.section2.description': 5,
      'settings:signUpCard.subtitle': 0,
      'lightmeter:info.helpText': 2,
      'myGarden:chooseGarden.description': 1,
      'myGarden:createGroup.errors.maxGroupError': 1,
    },
  },
  nb: {
    welcome: 'Velkommen til Verdlet',
    alsoHolds: ['auth:failedToLogin'],
    lineBreaks: { 'careTools:subtitle': 0 },
  },
  nl: {
    welcome: 'Welkom bij Verdlet',
    alsoHolds: ['auth:failedToLogin'],
    lineBreaks: {
      'careTools:subtitle': 0,
      'search:noResult.resultCardTitle': 0,
      'search:noResult.subtitle': 0,
      'settings:signUpCard.subtitle': 0,
    },
  },
  pl: {
    welcome: 'Witamy w aplikacji Verdlet',
    alsoHolds: ['auth:failedToLogin'],
    lineBreaks: { 'settings:signUpCard.subtitle': 0 },
  },
  pt: { welcome: 'Bem-vindo ao Verdlet', alsoHolds: ['auth:failedToLogin'] },
  sv: { welcome: 'Välkommen till Verdlet', alsoHolds: ['auth:failedToLogin'] },
};

/**
 * A level holds either a text or further levels, to any depth. `flatten` relies on this: whatever
 * is not a string is treated as a branch to descend into.
 */
type Texts = { [level: string]: Texts | string };

/** Every text under the name that screens call it by: 'myGarden:tabs.tasks'. */
function flatten(texts: Texts, path = ''): [name: string, text: string][] {
  // The path collects a dot after each level, and the colon is put in only when a text is reached.
  // `replace` with a string pattern changes just the first match, so `myGarden.tabs.tasks` becomes
  // `myGarden:tabs.tasks` and the later dots stay. Converting earlier, on the way down, would turn
  // a second dot into a colon at the next level. A branch without texts yields no pairs.
  return Object.entries(texts).flatMap(([level, found]) =>
    typeof found === 'string'
      ? [[(path + level).replace('.', ':'), found]]
      : flatten(found, `${path + level}.`),
  );
}

/**
 * Matches a name that is listed itself or lies below a listed branch. The separator is part of the
 * comparison, so that `review` covers `review:` names but not another section that merely begins
 * with those letters. The colon is needed for whole sections such as `splash`, the dot for deeper
 * branches such as `common:errors`. An empty list matches nothing, which is what a language
 * without `alsoHolds` depends on.
 */
const isPartOf = (branches: string[]) => (name: string) =>
  branches.some(
    (branch) => name === branch || name.startsWith(`${branch}.`) || name.startsWith(`${branch}:`),
  );

/** The placeholders, tag pairs and line breaks that a text holds, and any piece of a broken one. */
function marksIn(text: string) {
  // Accepts one word with optional spaces around it. Something like `{{ a.b }}` or `{{ name }`
  // does not match, so its braces are left over and show up in `broken`.
  const placeholder = /{{\s*\w+\s*}}/g;
  // The `\1` demands that the closing tag has the same digit as the opening one. The content must
  // be non-empty and free of angle brackets, so nested or empty pairs do not count as spans. The
  // `g` flag is required by `matchAll`, which throws without it.
  const span = /<(\d)>([^<>]+)<\/\1>/g;
  // Placeholders are sorted because word order differs between languages; tags are not, so their
  // order counts. For `broken`, well-formed marks are taken out first and the rest is searched for
  // remnants. Placeholders become the word `value` rather than nothing, because `<0>{{ moreThan
  // }}</0>` would otherwise shrink to an empty pair and be reported. It turns into `<0>value</0>`,
  // then `value`, and the result is null. A mismatched `<0>text</1>` survives and gives `<0` and
  // `</1`. Without placeholders that field is undefined, while `tags` is an empty array.
  return {
    placeholders: text.match(placeholder)?.sort(),
    tags: Array.from(text.matchAll(span), ([, number]) => number),
    lineBreaks: text.split('\n').length - 1,
    broken: text
      .replace(placeholder, 'value')
      .replace(span, '$2')
      .match(/[{}]|<\/?\d|\d>/g),
  };
}

/**
 * Lookup from full name to English text, built once and shared by the tests as the reference. They
 * only read it.
 */
const english = Object.fromEntries(flatten(enTranslations));
/**
 * English is wrapped in an async function so that it can be awaited like the loaders in
 * `resources`. Running it through the same tests is not idle: comparing it with itself proves
 * little, but stray braces, unpaired tags and blank texts are still caught. The spread comes last,
 * so an `en` entry in `resources` would take the place of this one.
 */
const sets = { en: async () => enTranslations, ...resources };

// The array form passes each code and its loader as arguments, and `%s` puts the code into the
// title. Loaders are not called while the tests are being collected, only inside them, so a set
// that fails to load fails its own tests and leaves the other languages running.
describe.each(Object.entries(sets))('%s', (code, load) => {
  // A code without an entry in `languages` still gets its tests, but the welcome text then has to
  // equal `unknown`, which makes the first test fail until an entry is added. The fallback also
  // keeps the destructuring from throwing during collection.
  const { welcome, alsoHolds = [], lineBreaks = {} } = languages[code] ?? { welcome: 'unknown' };

  // Compares names in both directions: a text that should be there and is not fails, and so does
  // one that was translated while still listed as left to English.
  it('holds its texts and leaves the others to English', async () => {
    // Turning the pairs back into an object gives direct access by full name, for the key list as
    // well as for the welcome text.
    const texts = Object.fromEntries(flatten((await load()) as Texts));
    const isMissing = isPartOf(englishOnly);
    const isHeld = isPartOf(alsoHolds);
    // A name is expected unless `englishOnly` covers it and `alsoHolds` does not bring it back.
    // For `ja`, `auth:failedToLogin` is on both lists and must be present, names under `splash`
    // are on the first list alone and must be absent, and `common:add` is on neither and must be
    // present. For `en`, both lists are the same, so the full set is expected.
    const expected = Object.keys(english).filter((name) => !isMissing(name) || isHeld(name));
    // Sorting both sides makes the order of keys in a translation irrelevant. The difference
    // printed on failure then names the texts concerned.
    expect(Object.keys(texts).sort()).toEqual(expected.sort());
    // Equal names cannot tell two languages apart, so a loader wired to the wrong language would
    // pass the line above. This text reveals it: `de` must give `Willkommen bei Verdlet`.
    expect(texts['clipboard:welcomeVerdlet']).toBe(welcome);
  });

  // Marks are compared text by text, because a lost placeholder or tag would not show up in the
  // list of names.
  it('fills, links and breaks its texts as English does', async () => {
    // A failed expectation throws, so the loop ends at the first text that differs, and further
    // ones appear only after that one is corrected.
    for (const [name, text] of flatten((await load()) as Texts)) {
      // A name that English does not have is measured against an empty text, meaning no
      // placeholders, no tags and no breaks; the other test reports the name itself. Setting
      // `broken` to null makes clean marks a demand of their own: remnants in an English text
      // would otherwise become the expected value for its translations.
      const marks = { ...marksIn(english[name] ?? ''), broken: null };
      // The `??` matters because 0 is a real exception. `careTools:subtitle` is 0 for `cs`, and
      // `||` would discard that and fall back to the English count.
      marks.lineBreaks = lineBreaks[name] ?? marks.lineBreaks;
      // Name and text are included so that a failure shows which text is concerned. The pattern
      // asks for at least one character that is not white space, which rejects empty and blank
      // translations. `toEqual` treats an undefined `placeholders` like an absent one, but a
      // placeholder found on one side alone still fails.
      expect({ name, text, ...marksIn(text) }).toEqual({ name, text: expect.stringMatching(/\S/), ...marks });
    }
  });
});
