import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { until } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const button = (name) => page.getByRole('button', { name, exact: true });
const today = page.getByTestId('Now-screen');
/**
 * The picture is found by its data URL, so one that is loaded from an address does not match.
 */
const photo = today.locator('img[src^="data:image/jpeg"]').first();

/** What the backend has got so far. */
const received = () => ({
  meals: Object.values(standIn.world.written.diaries).flatMap(({ logs }) => Object.values(logs)).length,
  photos: Object.keys(standIn.world.written.pictures).length,
});

test('a meal photographed without a network is on Today at once, and reaches the backend once', async () => {
  await signIn(page);
  await dismissAlarms(page);
  await today.getByText('Timeline').waitFor();
  standIn.fail({ on: '*', offline: true, times: Infinity });
  await page.getByTestId('Logging-tab').click();
  await button('Photo').click();
  await button('Take photo').click();
  await button('Save meal').click();
  await page.getByText('Meal saved').waitFor();
  await photo.waitFor();

  standIn.heal();
  await page.reload();
  await photo.waitFor();
  await until(() => received().photos);
  // Another reload gives the app the chance to send the meal again, which the counts below would
  // show.
  await page.reload();
  await today.getByText('Timeline').waitFor();
  assert.deepEqual(received(), { meals: 1, photos: 1 });
  assert.deepEqual(errors, []);
});
