import * as photos from '@/components/attachment-picker/attachment-picker';
import * as account from '@/features/account';
import * as askBotanist from '@/features/ask-botanist';
import * as catalogue from '@/features/catalogue';
import * as home from '@/features/home';
import * as identification from '@/features/identification';
import * as myGarden from '@/features/my-garden';
import * as tutorial from '@/features/onboarding/tutorial';
import * as reminders from '@/features/reminders';
import * as tools from '@/features/tools';
import * as gallery from './gallery';

/**
 * All that follows the welcome comes in one file of a browser's build: from files of their own, whatever two features
 * share would move into the start. For the same reason nothing of them is fetched by an `import()` elsewhere: what lies
 * over all screens comes through `lateComponent`. Behind functions each still runs only when it is asked for.
 */
export const mainFeatures = {
  home: () => home,
  identification: () => identification,
  catalogue: () => catalogue,
  'my-garden': () => myGarden,
  reminders: () => reminders,
  'ask-botanist': () => askBotanist,
  account: () => account,
  tools: () => tools,
  tutorial: () => tutorial,
  photos: () => photos,
  gallery: () => gallery,
};
