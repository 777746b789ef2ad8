import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { visit } from './on-page';
import { searchPlant } from './search-plant';

const app = prepareApplication();

const ENTRY = 'mmkv.default\\persist:root';

const plant = { id: 1, name: 'Swiss Cheese Plant', botanicalName: 'Monstera deliciosa', thumbnail: null };
const left = {
  analytics: {
    onboardingComplete: true,
    runCount: 41,
    customFirstOpen: false,
    udlFoundedOnDeepLink: { status: 'LOGGED', amount: 12 },
    udlFoundedOnInstallConversionData: { status: 'NOT_FOUND', amount: 0 },
    isFullscreenLoadingVisible: true,
  },
  search: { recentSearches: [plant], selectedPlant: null },
  tutorial: { tutorialState: 'completed', hasSeenTutorialOverlay: true },
  reminders: { reminders: [], isCalendarSyncEnabled: true, isVacationWelcomeStepShown: true },
  user: { userId: 'device', isUserAnonymous: true, platform: 'stripe' },
};

function entryOf(slices: Record<string, unknown>) {
  return JSON.stringify(
    Object.fromEntries(Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)])),
  );
}

/** Starts the application over this entry of the device's store. */
async function startWith(page: Page, entry: string) {
  // A page of the same origin on which no application runs that would write the entry itself.
  await visit(page, '/config');
  await page.evaluate(([key, value]) => localStorage.setItem(key!, value!), [ENTRY, entry]);
  await visit(page, '/');
}

const readSlices = (page: Page) =>
  page.evaluate((key) => {
    const entry: Record<string, string> = JSON.parse(localStorage.getItem(key) ?? '{}');
    return Object.fromEntries(Object.entries(entry).map(([name, slice]) => [name, JSON.parse(slice)]));
  }, ENTRY);

test('what an older or newer version stored is there after the start', async () => {
  const page = await app.openAsNewUser();
  for (const version of [1, 6, 9]) {
    const counts = { userReviewProcessCount: 4, hasEngagedCustomReview: true };
    const reviews = version < 7 ? { happyMoment: counts } : { review: counts };
    await startWith(page, entryOf({ ...left, ...reviews, _persist: { version, rehydrated: true } }));
    await page.getByRole('button', { name: 'Identify' }).click();
    await page.waitForURL('**/identification-camera**');

    const { analytics, search, tutorial, reminders, user, review, _persist } = await readSlices(page);
    assert.equal(analytics.runCount, 42);
    assert.deepEqual(analytics.udlFoundedOnDeepLink, left.analytics.udlFoundedOnDeepLink);
    assert.deepEqual({ search, tutorial }, { search: left.search, tutorial: left.tutorial });
    assert.deepEqual({ ...reminders, ...left.reminders }, reminders);
    assert.equal(user.platform, 'stripe');
    assert.deepEqual({ ...review, ...counts }, review);
    assert.equal(_persist.version, 7);
  }
});

test('over an entry that cannot be read, the application starts afresh', async () => {
  const page = await app.openAsNewUser();
  const whole = entryOf({ ...left, _persist: { version: 7, rehydrated: true } });
  for (const entry of [whole.slice(0, whole.length / 2), 'garbage']) {
    await startWith(page, entry);
    await page.getByText('Welcome to Verdlet').waitFor();
    const { analytics } = await readSlices(page);
    assert.equal(analytics.runCount, 1);
  }
});

test('what was done just before the application left the screen is stored at once', async () => {
  const page = await app.openAsUser('/search');
  await searchPlant(page, 'monstera');
  const result = page.getByRole('button', { name: /Monstera deliciosa/ });
  const entry = await result.evaluate((button: HTMLElement, key) => {
    button.click();
    // No timer runs from here on, just as on a phone.
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
    return localStorage.getItem(key);
  }, ENTRY);
  const { recentSearches } = JSON.parse(JSON.parse(entry ?? '{}').search);
  assert.equal(recentSearches[0]?.name, plant.name);
});
