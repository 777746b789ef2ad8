import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';
import { prepareCamera } from './identification-camera';
import { button, heading, write } from './on-page';

const app = prepareApplication();
const { openCamera, choosePhotos } = prepareCamera(app);

test('whoever learned the name of a plant is asked for stars, until they have given an answer', async () => {
  const page = await openCamera({ review: { hasEngagedCustomReview: false } });
  await choosePhotos(page, 'monstera');
  await heading(page, 'Rate Us').waitFor();
  await page.getByRole('radio', { name: '2 / 5' }).click();
  await write(page.getByPlaceholder('Sorry things'), 'It took my monstera for a cheese.');
  await button(page, 'Submit').click();
  await heading(page, 'Thank you for your feedback').waitFor();
  await button(page, 'Close').last().click();
  await heading(page, 'Thank you for your feedback').waitFor({ state: 'detached' });

  await page.goBack();
  await choosePhotos(page, 'rose');
  await button(page, 'Save to My Garden').waitFor();
  await page.waitForTimeout(2500);
  assert.equal(await heading(page, 'Rate Us').count(), 0);
  const [feedback] = await app.waitForEvent('analytics', 'user_review_feedback_submitted');
  assert.deepEqual(feedback?.params, { rating: 2, feedback_length: 33 });
  assert.ok(!JSON.stringify(await app.log()).includes('cheese'));
});
