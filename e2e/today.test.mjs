/*
 * Walks through the days by strip, tap and calendar, then tests the warning of a low reading and a
 * change of member. The tests share one page and depend on their order: the second needs the
 * sign-in of the first, and the third signs that member out. They share the errors list too, so an
 * error left by one also fails those after it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { drag } from './drag.mjs';
import { nameOf } from './nameOf.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { signOut } from './signOut.mjs';
import { until } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const date = page.getByTestId('todayHeader.date');
const cell = (daysAgo) =>
  page
    .getByRole('button', { name: nameOf(daysAgo, { weekday: 'long', month: 'long', day: 'numeric' }) })
    .first();
/**
 * The word boundary keeps a date such as Mar 1 from being found in Mar 12.
 */
const shows = (daysAgo) =>
  date.filter({ hasText: new RegExp(`${nameOf(daysAgo, { month: 'short', day: 'numeric' })}\\b`) }).waitFor();

/** Lets go of the strip where so many cells lie to the right of the middle. */
const leaveStripAt = (cells) =>
  cell(0).evaluate((node, count) => {
    // The strip is the nearest element, climbing from today's cell, whose content is wider than
    // itself.
    let strip = node;
    while (strip.scrollWidth <= strip.clientWidth) strip = strip.parentElement;
    strip.scrollLeft = count * node.offsetWidth;
  }, cells);

async function isInTheMiddle(daysAgo) {
  const box = await cell(daysAgo).boundingBox(); // none while the strip is still far from it
  return box && Math.abs(box.x + box.width / 2 - 206) < 2;
}
const pull = () => drag(page, { x: 380, y: 130 }, { x: 380, y: 330 });

test('every day is a swipe or a tap away', async () => {
  await signIn(page);
  await shows(0);
  await page
    .getByRole('button', { name: /, score \d/ })
    .first()
    .waitFor();
  // The strip must settle on the nearest cell: left at 3.4 cells it rests three days ago, at 3.6
  // four.
  for (const [cells, daysAgo] of [
    [3.4, 3],
    [3.6, 4],
  ]) {
    await leaveStripAt(cells);
    await shows(daysAgo);
    await until(() => isInTheMiddle(daysAgo));
  }
  await cell(1).click();
  await shows(1);

  const weekday = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'].indexOf(nameOf(0, { weekday: 'short' }));
  // Going back by weekday reaches Sunday, 28 more the Sunday four weeks before, and 40 lie beyond
  // that. On a Wednesday this is 28 + 3 + 40 = 71 days, which is at least two calendar months
  // back.
  const old = 28 + weekday + 40;
  await date.click();
  const month = page.getByRole('heading', { name: nameOf(old, { month: 'long', year: 'numeric' }) });
  const shownMonth = page.getByRole('dialog').getByRole('heading', { name: / \d{4}$/ });
  while (!(await month.isVisible())) {
    const last = await shownMonth.textContent();
    await page.getByRole('button', { name: 'Previous month' }).click();
    // isVisible does not wait, so without this the loop could still see the old month and press
    // once too often.
    await until(async () => (await shownMonth.textContent()) !== last, 'the month before is shown');
  }
  await page
    .getByRole('dialog')
    .getByRole('button', { name: nameOf(old, { month: 'long', day: 'numeric' }) })
    .click();
  await shows(old);
  await until(() => isInTheMiddle(old));
  assert.deepEqual(errors, []);
});

test('a pull brings a low reading, and its warning stays away once it is unwanted', async () => {
  await page.getByRole('button', { name: 'Today', exact: true }).click();
  await shows(0);
  const warning = page.getByText('Dexcom Alerts');
  const give = (value) =>
    fetch(`${standIn.url}/readings`, { method: 'POST', body: JSON.stringify({ value }) });

  standIn.fail({ on: 'PaginatedHealthMetricsInRange', code: 'INTERNAL_SERVER_ERROR' });
  await pull();
  await give(56);
  await pull();
  // An absence cannot be waited for, so the warning gets 1.5 seconds to appear. A reading of 56
  // must stay silent, and 55 below must warn.
  await page.waitForTimeout(1500);
  assert.equal(await warning.count(), 0);
  await give(55);
  // A pull during another one brings no news of its own.
  await until(async () => {
    await pull();
    await page.waitForTimeout(500);
    return warning.isVisible();
  }, 'the low reading is warned of');
  await page.getByRole('button', { name: 'Do not show this alert again' }).click();
  // The reload shows that the choice outlasts the page's own memory.
  await page.reload();
  await shows(0);
  await page.waitForTimeout(1500);
  assert.equal(await warning.count(), 0);
  assert.deepEqual(errors, []);
});

test('the next member meets today, and no scores', async () => {
  // Leaving from another day gives the later check for today its meaning: the day chosen here must
  // not carry over to the next member.
  await cell(2).click();
  await shows(2);
  await signOut(page);
  await signIn(page, 'ben@example.com');
  await shows(0);
  await date.click();
  await page.getByRole('heading', { name: nameOf(0, { month: 'long', year: 'numeric' }) }).waitFor();
  assert.equal(await page.getByRole('button', { name: /score/ }).count(), 0);
  assert.deepEqual(errors, []);
});
