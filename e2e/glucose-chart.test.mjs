/*
 * Signs in, drags across the glucose chart at two places to read moments from it, then sets a
 * range aside and checks that the separate line for ignored data is redrawn. Both checks compare
 * with a state read beforehand, so that old content cannot pass for a new result.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { drag } from './drag.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { until } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

const selected = page.getByTestId('selected-value-tooltip');
const ignored = page.getByTestId('ignored-data-line');
const press = (name) => page.getByRole('button', { name, exact: true }).click();

test('a finger reads any moment of the day, and what is set aside is drawn apart', async () => {
  await dismissAlarms(page);
  await signIn(page);
  const unit = page.getByTestId('Now-screen').getByText('mg/dL', { exact: true }).last();
  await unit.waitFor();
  await page.getByTestId('data-line').first().waitFor();
  // The unit label is the anchor for the drags. It is centred first, because boundingBox gives its
  // place in the viewport and a later scroll would make y stale.
  await unit.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const { y } = await unit.boundingBox();
  // allTextContents does not wait: without a tooltip it gives an empty list, so the reading is an
  // empty text and not a timeout.
  const readMoment = async () => (await selected.allTextContents()).join();
  for (const x of [100, 250]) {
    const last = await readMoment();
    // High enough to meet none of the logs, which lie on the line and open at a touch.
    const finger = { x, y: y + 30 };
    await drag(page, finger, { ...finger, x: x + 20 }, { restMs: 700 });
    await until(async () => (await readMoment()) !== last, 'another moment is read');
    assert.match(await readMoment(), /\d+:\d\d [AP]M/);
  }

  const before = await ignored.first().getAttribute('d');
  await press('Chart options');
  await page.getByRole('menuitem', { name: 'Ignore Glucose' }).click();
  await press('Add');
  await press('Ignore selected range');
  await page.getByText('Ignored glucose range successfully added').waitFor();
  await page.getByTestId('back').last().click();
  await until(async () => (await ignored.first().getAttribute('d')) !== before, 'the range is drawn apart');
  assert.deepEqual(errors, []);
});
