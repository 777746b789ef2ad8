/*
 * Checks how texts are found, filled in and drawn, and what happens when the device's language has
 * only some texts or cannot be loaded. The first tests run on the English set alone. The later
 * ones put a loader for lng into the shared resources and run initTranslations again, so they must
 * undo both.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { resources } from '@/locales';
import { makeStore } from '@/store/make-store';
import { hasTranslation, initTranslations, lng, richText, type TranslationKey, t } from './translations';

// A count other than 1 looks for the key with _plural first, then for the bare key, so 0 gives '0
// months'. A key without a text shows its path after the namespace, with placeholders filled in
// there too. 'constructor.name' must not find what each object inherits.
it.each([
  ['auth:validation.emailRequired', {}, 'Email is required'],
  ['auth:validation:emailRequired', {}, 'Email is required'],
  ['settings:version', { version: '2.3.0', unused: 1 }, 'Version 2.3.0'],
  ['settings:version', {}, 'Version {{ version }}'],
  ['plantStatistics:segments.month', { count: 1 }, '1 month'],
  ['plantStatistics:segments.month', { count: 0 }, '0 months'],
  ['plantStatistics:segments.month', { count: 6 }, '6 months'],
  ['potentialResults:subtitle', { count: 1 }, 'The 1 closest plants are listed'],
  ['potentialResults:subtitle', { count: 4 }, 'The 4 closest plants are listed'],
  // What a user typed is shown as typed, whatever it looks like.
  [
    'myGarden:createGroup.success',
    { groupName: '$t(common:ok) {{x}} $& <0>a</0>' },
    'Created $t(common:ok) {{x}} $& <0>a</0>.',
  ],
  ['letUsKnow:title', { redirectPageName: 'Tell us' }, /inaccurate\? Tell us$/],
  ['plantCare:caring', {}, 'caring'],
  ['mushroomDetail:characteristics.{{ name }}', { name: 'cap' }, 'characteristics.cap'],
  ['plantTools:constructor.name', {}, 'constructor.name'],
] as const)('%s with %j', (key, values, text) => {
  // The cast lets through the keys that have no text on purpose.
  expect(t(key as TranslationKey, values)).toEqual(
    typeof text === 'string' ? text : expect.stringMatching(text),
  );
});

it('knows which keys have a text', () => {
  expect(hasTranslation('plantCare:watering')).toBe(true);
  expect(hasTranslation('plantCare:caring')).toBe(false);
  expect(hasTranslation('plantCare')).toBe(false);
});

// The agreement has more numbered spans than the one component given, so the later span falls back
// to its bare text without tags.
it('draws numbered spans with the components given, and the others as plain text', async () => {
  const terms = (text: string) => <Text testID="terms">{text}</Text>;
  await render(
    <>
      <Text testID="agreement">{richText('onboarding:getStartedV3.agreement', [terms])}</Text>
      <Text testID="no-result">
        {richText('search:noResult.resultCardTitle', [(text) => <Text testID="link">{text}</Text>], {
          redirectPageName: '</0> <1>{{ x }}</1>',
        })}
      </Text>
    </>,
  );
  expect(screen.getByTestId('terms')).toHaveTextContent('Terms of Service');
  expect(screen.getByTestId('agreement')).toHaveTextContent(
    'By continuing you agree to our Terms of Service & Privacy Policy',
  );
  // Values are filled in after the text was split at its tags, and only once, so the tags and
  // braces inside this value stay as they are.
  expect(screen.getByTestId('link')).toHaveTextContent('</0> <1>{{ x }}</1>');
});

describe('in another language', () => {
  // The loader must go before initTranslations runs: without one, the active set becomes empty
  // again. Otherwise 'Abbrechen' would still be there in the test of the failed fetch, which
  // leaves the active set as it was.
  afterEach(() => {
    delete resources[lng];
    jest.restoreAllMocks();
    return initTranslations();
  });

  it('shows English where the language has no text, key by key', async () => {
    const store = makeStore();
    // Only two namespaces, each incomplete. For a count of 3, month_plural and month are both
    // missing here, so the search moves on to English and finds '3 months'.
    resources[lng] = async () => ({
      common: { cancel: 'Abbrechen' },
      plantStatistics: { title: 'Statistik' },
    });
    await initTranslations();
    expect(store.getState().settings.language).toBe(lng);
    expect([t('common:cancel'), t('common:ok')]).toEqual(['Abbrechen', 'OK']);
    expect(t('plantStatistics:segments.month', { count: 3 })).toBe('3 months');
  });

  it('starts in English when the texts cannot be fetched', async () => {
    makeStore();
    // Silences the error that initTranslations logs when the loader rejects.
    jest.spyOn(console, 'error').mockImplementation();
    resources[lng] = () => Promise.reject(new Error('offline'));
    await initTranslations();
    expect(t('common:cancel')).toBe('Cancel');
  });
});
