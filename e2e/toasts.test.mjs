/*
 * Has a save refused with a 502 and checks that the button works again before the error toast has
 * gone, ending with the dialog hidden and no errors collected.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const press = (name) => page.getByRole('button', { name }).last().click({ timeout: 20_000 });

test('on a small phone a refused save can be pressed again while its toast stands', async () => {
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn(page, 'cleo@example.com');
  await press('My Program');
  await press(/^Increase Fiber/);
  await press('Raise the target');
  standIn.fail({ on: 'ConfigureTarget', status: 502 });
  await press('Save changes');
  const toast = page.getByText('Error saving habit');
  // Counted from here, the 2 second limit of the next press ends about 1.5 seconds before the
  // toast goes, so a button that stays blocked until then fails the test.
  await toast.waitFor();
  // The click waits for a free button, but a toast goes after 3.5 seconds.
  await page.getByRole('button', { name: 'Save changes' }).click({ timeout: 2000 });
  await page.getByRole('dialog', { name: 'Total Fiber' }).waitFor({ state: 'hidden' });
  assert.deepEqual(errors, []);
});
