import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { signOut } from './signOut.mjs';
import { until } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const button = (name) => page.getByRole('button', { name, exact: true });
const today = page.getByTestId('Now-screen');

/** What the backend has got so far. */
const received = () =>
  Object.values(standIn.world.written.diaries)
    .flatMap(({ logs }) => Object.values(logs))
    .map(({ title }) => title)
    .sort((one, other) => one.localeCompare(other));

async function log(kind, fill) {
  await page.getByTestId('Logging-tab').click();
  await button(kind).click();
  await fill();
}

test('a sauna and a glass of water logged without a network are on Today at once, outlast a hasty sign-out, and reach the backend', async () => {
  await signIn(page);
  await dismissAlarms(page);
  await today.getByText('Timeline').waitFor();
  // Set only after Today has loaded, and without a limit of times; heal() ends it further down.
  standIn.fail({ on: '*', offline: true, times: Infinity });
  await log('Lifestyle', async () => {
    await page.getByLabel('Title').fill('Sauna with Lou');
    await button('Save').click();
  });
  await today.getByText('Sauna with Lou').first().waitFor();
  await log('Water', async () => {
    await button('12 fluid ounces').click();
    // The double tap must count as one: the list at the end holds a single water log.
    await button('Log water').dblclick();
  });
  await today.getByText('12 fl oz').first().waitFor();

  await signOut(page);
  await button('Stay signed in').click();

  standIn.heal();
  await page.reload();
  await until(() => received().length >= 2);
  // The wait ends at two or more, so comparing the whole list also catches a duplicate that has
  // arrived by then.
  assert.deepEqual(received(), ['Sauna with Lou', 'Water - 12 fl oz']);
  assert.deepEqual(errors, []);
});
