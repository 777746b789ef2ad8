import assert from 'node:assert/strict';
import { test } from 'node:test';
import axe from 'axe-core';
import { prepareApplication } from './application';

const app = prepareApplication();

/** Each main screen by its address, and a text that shows once it is drawn. */
const screens: [path: string, text: string | RegExp][] = [
  ['/home', 'Plant Tools'],
  ['/search', 'Monstera'],
  ['/identification-camera?openFor=plant', 'Multiple'],
  ['/plant-detail?id=1', 'Care Requirements'],
  ['/my-garden', 'My Garden'],
  ['/ask-botanist', 'Ask Botanist'],
  ['/profile', 'Profile'],
];

for (const [path, text] of screens) {
  test(`a screen reader finds its way on ${path}`, async () => {
    const page = await app.openAsUser(path, { permissions: ['camera'] });
    await page.getByText(text).first().waitFor();
    await page.evaluate(axe.source);
    // The colours are given.
    const found = await page.evaluate(async () => {
      const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run(
        {
          exclude: [['[aria-hidden=true]']],
        } as never,
        { rules: { 'color-contrast': { enabled: false } } },
      );
      return violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join('\n   ')}`);
    });
    assert.deepEqual(found, []);
  });
}
