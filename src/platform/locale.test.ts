import { getLocale } from './locale.web';

it.each([
  { tag: 'de-AT', languageCode: 'de', regionCode: 'AT', temperatureUnit: 'celsius' },
  { tag: 'en-US@posix', languageCode: 'en', regionCode: 'US', temperatureUnit: 'fahrenheit' },
  { tag: 'pt_BR.UTF-8', languageCode: 'pt', regionCode: 'BR', temperatureUnit: 'celsius' },
  { tag: 'C', languageCode: null, regionCode: null, temperatureUnit: 'celsius' },
])('reads the language "$tag" of a browser', ({ tag, ...locale }) => {
  Object.assign(globalThis, { navigator: { language: tag } });
  expect(getLocale()).toEqual(locale);
});
