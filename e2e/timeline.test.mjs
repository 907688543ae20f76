/*
 * Drives one member's timeline in a browser, where the steps build on the state left by those
 * before them. It opens yesterday, swipes and taps the chart to move between cards, then deletes
 * an ignored glucose value. Positions are polled through until, since a card may still be moving
 * after a gesture.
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

const yesterday = new Date(Date.now() - 86_400_000).toLocaleDateString('en-US', {
  weekday: 'long',
  month: 'long',
  day: 'numeric',
  timeZone: 'America/New_York',
});
const card = (title) => page.getByTestId(/^timelineZone/).filter({ hasText: title });
/**
 * 206 is half of a window 412 pixels wide, so a card 300 wide counts as centred at x 56, give or
 * take less than 2. Without a box the answer is null, and the polling goes on.
 */
const isInTheMiddle = async (title) => {
  const box = await card(title).boundingBox();
  return box && Math.abs(box.x + box.width / 2 - 206) < 2;
};
const bringsIntoTheMiddle = (title) => until(() => isInTheMiddle(title), `${title} is in the middle`);

test('a swipe and the chart choose a moment of the day, and what was set aside counts again', async () => {
  await dismissAlarms(page);
  await signIn(page);
  await page.getByRole('button', { name: yesterday }).first().click();
  await bringsIntoTheMiddle('Spaghetti bolognese at 7:00 PM');
  const day = await page.getByTestId('todayHeader.date').textContent();

  // The day's check-ins come after its meals and take their place between them.
  const before = 'Energy check-in';
  await card(before).waitFor();
  await card('Spaghetti').evaluate((element) => element.scrollIntoView({ block: 'center' }));
  // The box is relative to the window, so it is read after the scrolling; y is then the card's
  // middle.
  const { y: top, height } = await card('Spaghetti').boundingBox();
  const y = top + height / 2;
  await drag(page, { x: 80, y }, { x: 330, y });
  await bringsIntoTheMiddle(before);
  assert.equal(await page.getByTestId('todayHeader.date').textContent(), day);

  const hours = await page.getByText('24 hours', { exact: true }).boundingBox();
  await page.touchscreen.tap(206, hours.y + 150);
  await until(async () => !(await isInTheMiddle(before)), 'the chart has chosen another moment');

  const ignored = page.getByTestId(/^ignoredGlucoseCard/);
  await ignored.click();
  await page.getByRole('button', { name: 'Delete Ignored Glucose' }).click();
  await page.getByRole('button', { name: 'Yes', exact: true }).click();
  await ignored.waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});
