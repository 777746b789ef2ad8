import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { answerAlert, press, visit, write } from './on-page';

const app = prepareApplication();

const EMAIL = 'daisy@example.com';
const PASSWORD = 'garden-gnome';

/** A field of the account forms takes a text once it has been pressed. */
async function fillIn(page: Page, label: string, text: string) {
  await page.getByText(label, { exact: true }).last().click();
  await write(page.getByRole('textbox', { name: label, exact: true }), text);
}

async function signUp(page: Page) {
  await press(page, 'Continue with Email');
  await fillIn(page, 'Full Name', 'Daisy Green');
  await fillIn(page, 'Email address', EMAIL);
  await fillIn(page, 'Password', PASSWORD);
  await fillIn(page, 'Re-Password', PASSWORD);
  await page.getByRole('checkbox').click();
  await press(page, 'Sign Up');
  await page.waitForURL('**/profile');
}

async function remindOfMisting(page: Page) {
  await page.getByText('Care Guide').last().click();
  await page.getByText('Mist', { exact: true }).click();
  for (const choice of ['Repeat Select', 'Time Select']) {
    await press(page, choice);
    await page.getByRole('slider').first().waitFor();
    // Beside the wheels, which already stand at a choice.
    await page.keyboard.press('Escape');
    await page.getByRole('slider').first().waitFor({ state: 'detached' });
  }
  await press(page, 'Save');
  await page.getByRole('heading', { name: 'Plant Care' }).waitFor();
}

async function askBotanist(page: Page, question: string) {
  await visit(page, '/ask-botanist');
  await page.getByText('Continue').click();
  await page.getByPlaceholder('Type anything...').fill(question);
  await page.getByLabel('Submit').click();
  await see(page, /sure of the name/);
}

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const see = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

test('plants, reminders and chats stay with their owner: gone after logging out, there on another phone', async () => {
  const atOnce = { reducedMotion: 'reduce' } as const;
  const page = await app.openAsUser('/plant-detail?id=2', atOnce);
  await press(page, 'Save to My Garden');
  await press(page, 'Add Plant');
  await page.getByText('Plant Notes').waitFor();
  await remindOfMisting(page);
  await askBotanist(page, 'Is basil safe for my cat?');
  await visit(page, '/main-auth');
  await signUp(page);

  // The tabs have been open and shown what is the owner's.
  await openTab(page, 'Ask Botanist');
  await see(page, /sure of the name/);
  await openTab(page, 'My Garden');
  await see(page, 'Golden Pothos');
  await openTab(page, 'Profile');
  await press(page, 'Logout');
  await page.getByText('already have an account').waitFor();
  await openTab(page, 'My Garden');
  await see(page, 'Your Garden is Empty');
  await openTab(page, 'Tasks');
  await see(page, 'You Have No Tasks');
  await openTab(page, 'Ask Botanist');
  await see(page, 'No Chats');

  const phone = await app.openAsUser('/login', atOnce);
  await fillIn(phone, 'Email address', EMAIL);
  await fillIn(phone, 'Password', PASSWORD);
  await press(phone, 'Login');
  await phone.waitForURL('**/profile');
  await openTab(phone, 'My Garden');
  await see(phone, 'Golden Pothos');
  await openTab(phone, 'Ask Botanist');
  await see(phone, /sure of the name/);
  await visit(phone, '/plant-detail?id=2');
  await openTab(phone, 'Care Guide');
  await phone.getByRole('heading', { name: 'Plant Care' }).waitFor();
});

test('what a gardener saved before signing up is on the next phone, too, and goes with the account', async () => {
  const page = await app.openAsUser('/plant-detail?id=2');
  await press(page, 'Save to My Garden');
  await press(page, 'Add Plant');
  await page.getByText('Plant Notes').waitFor();
  await visit(page, '/main-auth');
  await signUp(page);

  const phone = await app.openAsUser('/login');
  await fillIn(phone, 'Email address', EMAIL);
  await fillIn(phone, 'Password', 'garden-dwarf');
  await press(phone, 'Login');
  await phone.getByText('The email or password is incorrect').waitFor();
  await fillIn(phone, 'Password', PASSWORD);
  await press(phone, 'Login');
  await phone.waitForURL('**/profile');
  await visit(phone, '/plant-detail?id=2');
  await phone.getByText('Plant Notes').waitFor();

  await visit(phone, '/delete-account');
  await phone.getByRole('checkbox', { name: 'Other' }).click();
  await press(phone, 'Delete Account');
  await answerAlert(phone, 'Delete');
  await phone.waitForURL('**/profile');
  await visit(phone, '/plant-detail?id=2');
  await phone.getByRole('button', { name: 'Save to My Garden' }).waitFor();
  const accounts = (await app.state()).users.map(({ email }: { email?: string }) => email);
  assert.deepEqual(accounts, [undefined]);
});
