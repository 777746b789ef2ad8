import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';

const app = prepareApplication();

const EMAIL = 'daisy@example.com';
const PASSWORD = 'garden-gnome';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** A field of the account forms takes a text once it has been pressed. */
async function fillIn(page: Page, label: string, text: string) {
  await page.getByText(label, { exact: true }).last().click();
  await page.getByRole('textbox', { name: label, exact: true }).fill(text);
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

const visit = (page: Page, path: string) => page.goto(new URL(path, page.url()).href);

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
  await press(phone, 'Delete');
  await phone.waitForURL('**/profile');
  await visit(phone, '/plant-detail?id=2');
  await phone.getByRole('button', { name: 'Save to My Garden' }).waitFor();
  const accounts = (await app.state()).users.map(({ email }: { email?: string }) => email);
  assert.deepEqual(accounts, [undefined]);
});
