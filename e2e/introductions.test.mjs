/*
 * Walks a signed-in member through the introduction to habit loops, opened from the help button of
 * the habits. The next button must be disabled at first; one log is made, and from then on the
 * text of each page is awaited before the button is tapped again.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page } = app;

test('a member closes a loop with one log, opens another, and is back at her habits', async () => {
  const next = page.getByTestId('habitLoopsOnboarding.nextButton');
  await signIn(page);
  await page.getByTestId('todayWidgets.habitWidgetNoGlucose').filter({ visible: true }).click();
  await page.getByTestId('habitLoops.today.help').click();
  await page.getByText('Progress Habit Loops').waitFor();
  assert.ok(await next.isDisabled());
  await page
    .getByTestId(/^habitLoopsOnboarding\.log/)
    .first()
    .click();
  for (const text of [/starts closed/, /stays closed/, /loop opens/, /Try it yourself/, /Perfect/]) {
    await next.click();
    await page.getByText(text).waitFor();
  }
  // Five taps brought the five texts; this sixth one leaves the introduction.
  await next.click();
  await page.getByTestId('habitLoops.today.help').waitFor();
  assert.deepEqual(errors, []);
});
