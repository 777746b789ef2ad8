import type { Locator, Page } from 'playwright-core';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** The last one is on top: pages beneath may have a button of the same name. */
export const press = (page: Page, name: string | RegExp) => button(page, name).last().click();

/** Writes by hand in place of what stands there. `fill()` also writes into a field that takes no click or no key. */
export async function write(field: Locator, text: string) {
  const { keyboard } = field.page();
  await field.click();
  await keyboard.press('ControlOrMeta+a');
  await keyboard.type(text);
}

export const answerAlert = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Opens another address of the application, which starts anew. */
export const visit = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);

/** Keeps what the page asks for at this address from the server, until the returned function is called. */
export async function holdBack(page: Page, address: string | RegExp) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}
