/*
 * Checks the wording of intervals in English and then in German. The order matters, because the
 * second half changes the shared `resources`.
 */
import { initTranslations, lng } from '@/core/translations';
import { resources } from '@/locales';
import { makeStore } from '@/store/make-store';
import { formatRepeatInterval } from './format-repeat-interval';

it('says "every" only where the grammar is sure to be right', async () => {
  expect(formatRepeatInterval({ interval: 1, intervalType: 'days' })).toBe('Every day');
  expect(formatRepeatInterval({ interval: 2, intervalType: 'weeks' })).toBe('Every 2 weeks');

  // German texts stored under the current `lng` make `lng in resources` true, which selects the
  // wording without "every".
  makeStore();
  resources[lng] = resources.de!;
  await initTranslations();
  expect(formatRepeatInterval({ interval: 2, intervalType: 'weeks' })).toBe('2 Wochen');
});
