import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

const yesterday = new Date(Date.now() - 86_400_000).toLocaleDateString('en-US', {
  weekday: 'long',
  month: 'long',
  day: 'numeric',
  timeZone: 'America/New_York',
});
const card = (title) => page.getByTestId(/^timelineZone/).filter({ hasText: title });
const isInTheMiddle = async (title) => {
  const box = await card(title).boundingBox();
  return box && Math.abs(box.x + box.width / 2 - 206) < 2;
};
async function becomes(isDone, what) {
  const end = Date.now() + 30_000;
  while (!(await isDone())) {
    assert.ok(Date.now() < end, what);
    await page.waitForTimeout(50);
  }
}
const bringsIntoTheMiddle = (title) =>
  becomes(() => isInTheMiddle(title), `${title} should be in the middle`);

async function swipe([x, y], distance) {
  const client = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) => client.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x, y });
  for (let step = 1; step <= 10; step++) await touch('touchMove', { x: x + (distance * step) / 10, y });
  await touch('touchEnd');
}

test('a swipe and the chart choose a moment of the day, and what was set aside counts again', async () => {
  const warning = page.getByRole('alertdialog', { name: 'Dexcom Alerts' });
  await page.addLocatorHandler(warning, () => warning.getByRole('button').last().click());
  await signIn(page);
  await page.getByRole('button', { name: yesterday }).first().click();
  await bringsIntoTheMiddle('Spaghetti bolognese at 7:00 PM');
  const day = await page.getByTestId('todayHeader.date').textContent();

  // The day's check-ins come after its meals and take their place between them.
  const before = 'Energy check-in';
  await card(before).waitFor();
  await card('Spaghetti').evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const { y, height } = await card('Spaghetti').boundingBox();
  await swipe([80, y + height / 2], 250);
  await bringsIntoTheMiddle(before);
  assert.equal(await page.getByTestId('todayHeader.date').textContent(), day);

  const hours = await page.getByText('24 hours', { exact: true }).boundingBox();
  await page.touchscreen.tap(206, hours.y + 150);
  await becomes(async () => !(await isInTheMiddle(before)), 'The chart should choose another moment');

  const ignored = page.getByTestId(/^ignoredGlucoseCard/);
  await ignored.click();
  const row = ignored.locator('xpath=ancestor::*[.//*[@aria-label="Delete"]][1]');
  await row.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await ignored.waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});
