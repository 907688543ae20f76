/*
 * Joins the one other challenge on offer, opens its details and leaves it again. The presses
 * follow a single path through the screens, so each needs the one before it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

const press = (name) => page.getByRole('button', { name, exact: true }).last().click();

test('a member joins a challenge beside her own, and leaves it again', async () => {
  await dismissAlarms(page);
  await signIn(page);
  await press('My Program');
  await press('View All Past Challenges');
  await press('Join a Challenge');
  await press('Other Challenges (1) View');
  await press('Join Challenge');

  // The one ahead comes first now, and its details lie over the list.
  await page.getByText("You're enrolled in this challenge").nth(1).waitFor();
  // The helper above would take the last match, but here the first card is wanted.
  await page.getByRole('button', { name: 'See details' }).first().click();
  await page.getByText(/^Starts on /).waitFor();
  await press('Leave Challenge');
  // This confirms the step before. The exact name keeps it from matching the button "Leave
  // Challenge".
  await press('Leave');
  await page.getByRole('button', { name: 'Rejoin Challenge' }).waitFor();
  assert.deepEqual(errors, []);
});
