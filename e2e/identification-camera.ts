import type { Page } from 'playwright-core';
import type { prepareApplication } from './application';
import { button } from './on-page';

/** One of the kinds of things to identify. */
export const kindTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** What a user does with the identification camera. Whatever takes a photo is pressed twice. */
export function prepareCamera(app: ReturnType<typeof prepareApplication>) {
  return {
    async openCamera(slices: Record<string, unknown> = {}) {
      const page = await app.openAsUser('/', {}, slices);
      await button(page, 'Identify').click();
      await page.waitForFunction(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);
      return page;
    },

    takePhoto: (page: Page) => button(page, 'Take a Photo').dblclick(),

    /** Photos are named as in `services/pictures`. */
    async choosePhotos(page: Page, ...photos: string[]) {
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Photos').dblclick();
      await (await chooser).setFiles(photos.map((photo) => `services/pictures/${photo}.webp`));
    },

    /** The names of the photos in each upload. */
    async uploads(path: string): Promise<string[][]> {
      const requests = (await app.requests(path)).filter(({ method }) => method === 'POST');
      return requests.map(({ body }) => body.parts.map(({ filename }: { filename: string }) => filename));
    },
  };
}
