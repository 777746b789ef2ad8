import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { answerAlert, press, write } from './on-page';

const app = prepareApplication();

/** The inbox below the chat shows its latest message, too. */
const read = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).waitFor();

// Answers would write themselves out.
const atOnce = { reducedMotion: 'reduce' } as const;

const question = (page: Page) => page.getByPlaceholder('Type anything...');

async function ask(page: Page, text: string) {
  await write(question(page), text);
  await page.getByLabel('Submit').click();
}

test('asks about a photo, asks on, finds the chat again and deletes it', async () => {
  const page = await app.openAsUser('/ask-botanist', { ...atOnce, hasTouch: true });
  await page.getByText('No Chats').waitFor();
  await page.getByText('Continue').click();
  await page.getByText('Hey there!').waitFor();

  // In haste: "Photos" comes to lie under the finger.
  const { x: left, y: top } = (await page.getByLabel('Add').boundingBox())!;
  let choosers = 0;
  page.on('filechooser', () => choosers++);
  await page.touchscreen.tap(left + 20, top + 20);
  await page.touchscreen.tap(left + 20, top + 20);
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Photos').click();
  await (await chooser).setFiles('services/pictures/monstera.webp');
  assert.equal(choosers, 1);
  await ask(page, 'Is it safe for my cat?');
  await read(page, 'Keep it out of their reach.');
  await ask(page, 'And how much light?');
  await read(page, 'with room to climb.');

  // Nothing of it is lost with the page, and the greeting does not come back.
  await page.reload();
  await read(page, 'with room to climb.');
  assert.equal(await page.getByText('Hey there!').count(), 0);

  await page.getByLabel('Back').click();
  await page.getByText('Ask Botanist').last().click();
  const chat = page.getByText(/^Bright, indirect/);
  const { x, y } = (await chat.boundingBox())!;
  await page.mouse.move(x + 200, y);
  await page.mouse.down();
  await page.mouse.move(x, y, { steps: 10 });
  await page.mouse.up();
  const action = (await page.getByText('Delete').boundingBox())!;
  // Here the question's own "Delete" does.
  await page.mouse.dblclick(action.x, action.y);
  await answerAlert(page, 'Delete');
  await page.getByText('No Chats').waitFor();
  assert.deepEqual((await app.state()).database, null);
});

test('keeps a question that the server refuses, and asks the next one', async () => {
  await app.answer({ service: 'api', method: 'POST', path: '/chat', status: 503, times: 1 });
  const page = await app.openAsUser('/ask-botanist', atOnce);
  await page.getByText('Continue').click();
  await ask(page, 'Is basil safe for my cat?');
  await page.getByText('Got it').click();

  await page.getByText('Is basil safe for my cat?').click();
  await ask(page, 'Is it safe for children?');
  await read(page, /sure of the name/);
});

test('a question from the form names the plant that it is about', async () => {
  const selectedPlant = { id: 2, name: 'Golden Pothos', botanicalName: 'Epipremnum aureum' };
  const page = await app.openAsUser('/new-question?chatId=1', atOnce, { search: { selectedPlant } });
  await write(page.getByPlaceholder('Your email'), 'gardener@example.org');
  await write(page.getByPlaceholder('Question title'), 'Yellow leaves');
  await write(page.getByPlaceholder('Your question'), 'Why do they fall?');
  await press(page, 'Continue');
  await read(page, 'Yellow leaves Why do they fall? Golden Pothos');
});
