import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { nameOf } from './nameOf.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

/**
 * Hidden matches can be in the document too, so only visible ones count, and of those the last.
 */
const seen = (locator) => locator.locator('visible=true').last();
const score = () =>
  seen(page.getByLabel(/^Score \d+, /))
    .first()
    .getAttribute('aria-label');

test('a meal of yesterday tells one and the same score on every screen, and is compared with another', async () => {
  await dismissAlarms(page);
  await signIn(page);
  // nameOf counts days in New York time, the zone that the browser is given, so the name fits the
  // app's calendar even when the tests run on a machine in another zone.
  const yesterday = nameOf(1, { weekday: 'long', month: 'long', day: 'numeric' });
  await page.getByRole('button', { name: yesterday }).first().click();
  await seen(page.getByText('Cinnamon roll and cola')).click();

  await seen(page.getByText('Big spike')).waitFor();
  await seen(page.getByText('≥250 mg/dL')).waitFor();
  const shown = await score();
  assert.equal(shown, 'Score 1, Big spike');
  await page.getByTestId('mealReview.container.goToGlucoseResponseButton').click();
  await seen(page.getByText('1 event', { exact: true })).waitFor();
  assert.equal(await score(), shown);
  await page.getByTestId('glucoseResponse.scoreCalculation').click();
  await seen(page.getByText('Your Score', { exact: true })).waitFor();
  await seen(page.getByLabel(shown)).waitFor();
  await seen(page.getByTestId('back')).click();

  await page.getByRole('button', { name: 'More options' }).last().click();
  await page.getByText('Compare glucose response', { exact: true }).click();
  await page.getByLabel('Choose a glucose response').click();
  await page
    .getByLabel('Search previous logs')
    .or(page.getByPlaceholder('Search previous logs'))
    .fill('turkey');
  await seen(page.getByText('Turkey sandwich and apple')).click();
  await page.getByTestId('ZoneCompareSelect.compareButton').click();
  await page.getByText('Absolute', { exact: true }).click();
  await page.getByText('140', { exact: true }).last().waitFor();
  assert.deepEqual(errors, []);
});
