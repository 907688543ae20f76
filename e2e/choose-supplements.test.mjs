/*
 * Picks two supplements, sets them up, goes back and forth between them and the review, and saves
 * twice because the first attempt is made to fail. The end is reached when the new check-in shows
 * on the page behind the tasks.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page, standIn } = app;

test('a member chooses supplements, loses the first attempt to save them, and finds them on Today', async () => {
  // Hidden screens can hold buttons of the same name, so the hidden ones are left out before the
  // last match is taken.
  const press = (name) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
  await signIn(page, 'dana@example.com');
  await page.getByText('My Setup Tasks').click();
  await page.getByText('Choose your supplements').filter({ visible: true }).last().click();
  await press('Start');
  await page.getByRole('checkbox', { name: 'Protein' }).click();
  await page.getByRole('checkbox', { name: /^Omega-3/ }).click();
  await press('Next');
  // In the order of the list, whatever was tapped first.
  await page.getByText('Configure (1 of 2)').waitFor();
  await page.getByRole('heading', { name: 'Omega-3' }).waitFor();
  await page.getByText('Evening', { exact: true }).click();
  await press('Next');
  await press('Review');
  await press('Edit Protein');
  await press('Confirm');
  // There is one review, and below it the supplement before it.
  await press('Back');
  await page.getByText('Configure (2 of 2)').waitFor();
  await press('Review');

  // Set after the earlier "Confirm", which ended the editing of Protein, so that it is the final
  // save that fails, and just once.
  standIn.fail({ on: 'SetCheckInConfiguration', status: 502, times: 1 });
  await press('Confirm');
  await page.getByText('Failed to save your supplement configurations. Please try again.').waitFor();
  await press('OK');
  // Nothing is entered again, so the choices must have outlived the failed attempt.
  await press('Confirm');
  await page.getByText('Get ready for your challenge').filter({ visible: true }).last().waitFor();
  await press('Close');
  await page.getByText('Take your omega-3').waitFor();
  assert.deepEqual(errors, []);
});
