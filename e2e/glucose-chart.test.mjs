import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

const selected = page.getByTestId('selected-value-tooltip');
const ignored = page.getByTestId('ignored-data-line');
const press = (name) => page.getByRole('button', { name, exact: true }).click();

test('a finger reads any moment of the day, and what is set aside is drawn apart', async () => {
  // Ann's readings can be low at the hour of the test; the warning of it waits for an answer.
  const warning = page.getByRole('alertdialog', { name: 'Dexcom Alerts' });
  await page.addLocatorHandler(warning, () => warning.getByRole('button').last().click());
  await signIn(page);
  const unit = page.getByTestId('Now-screen').getByText('mg/dL').last();
  await unit.waitFor();
  await page.getByTestId('data-line').first().waitFor();
  await unit.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const { y } = await unit.boundingBox();
  const times = [];
  for (const x of [100, 250]) {
    await page.touchscreen.tap(x, y + 110);
    await page.waitForTimeout(300);
    times.push(await selected.textContent());
  }
  assert.match(times[0], /\d+:\d\d [AP]M/);
  assert.notEqual(times[0], times[1]);

  const before = await ignored.first().getAttribute('d');
  await press('Chart options');
  await page.getByRole('menuitem', { name: 'Ignore Glucose' }).click();
  await press('Add');
  await press('Ignore selected range');
  await page.getByText('Ignored glucose range successfully added').waitFor();
  await page.getByTestId('back').last().click();
  while ((await ignored.first().getAttribute('d')) === before) await page.waitForTimeout(100);
  assert.deepEqual(errors, []);
});
