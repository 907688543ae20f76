/*
 * Follows food through the log: a searched food is saved as a meal, that meal is deleted, and a
 * custom food is swiped open from both sides. The tests share a page and their order matters,
 * since the second deletes what the first has made and the third carries on in the session that
 * the first opened.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { drag } from './drag.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { restingPlace } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

const button = (name) => page.getByRole('button', { name, exact: true });

test('a member searches for a food, saves it as a meal and sees it on Today', async () => {
  await signIn(page);
  await dismissAlarms(page);
  await page.getByTestId('Logging-tab').click();
  await page.getByTestId(/searchButton/).click();
  await page.getByLabel('Search for food').fill('lentil soup');
  await page.getByTestId('FoodItem').first().click();
  await page.getByLabel('Quantity').fill('2');
  await button('Add to meal').click();
  await page.getByText('Added Lentil Soup').waitFor();

  await button('Close').click();
  await button('Cancel').click();
  await button('Review 1 item').click();
  // The quantity of 2 entered above has to come back together with its unit.
  await page.getByText(/^2 cups?\b/).waitFor();
  await button('Save').click();
  await page.getByText('Meal with 1 item created successfully').waitFor();
  await page.getByTestId('Now-screen').getByText('Lentil Soup').first().waitFor();
  assert.deepEqual(errors, []);
});

test('a deleted meal closes its screens and leaves Today', async () => {
  await page.getByTestId('Now-screen').getByText('Lentil Soup').last().click();
  await page.getByTestId('mealReview.basicInfo').click();
  await button('Delete log').click();
  await button('Yes, Delete').click();
  await page.getByText('Meal deleted successfully').waitFor();
  // The locator is looked up anew while it waits, so first() moves on to the next match when one
  // goes, and the wait ends when no such text is left.
  await page.getByText('Lentil Soup').first().waitFor({ state: 'detached' });
  await page.getByTestId('Now-screen').waitFor();
  assert.deepEqual(errors, []);
});

test('a food of their own is swiped to change or to delete it, and closed by a tap', async () => {
  await page.goto('/log/customFoods');
  const row = page.getByTestId('FoodItem').filter({ hasText: 'Morning smoothie' });
  await row.waitFor();
  // The place of the row is measured once, before the first swipe. Every swipe and tap below uses
  // this height, so the row must not move up or down in between.
  const { y: top, height } = await row.boundingBox();
  const y = top + height / 2;
  const swipe = async (from, to) => {
    // A throw would swallow the tap that follows it, and a busy browser sees of a hasty finger only where it ends.
    await drag(page, { x: from, y }, { x: to, y }, { stepMs: 20, holdMs: 100 });
    await restingPlace(row);
  };
  const tap = (x) => page.touchscreen.tap(x, y);

  await swipe(350, 150);
  await tap(150);
  await restingPlace(row);
  // A drag to the right uncovers the action at the left edge, tapped at x = 34. A drag to the
  // left, as further down, uncovers the one at x = 378, near the right edge of the page, which is
  // 412 wide.
  await swipe(60, 260);
  await tap(34);
  await page.getByText('Edit food').waitFor();
  await button('Back').click();

  await swipe(350, 150);
  await tap(378);
  await button('Yes').click();
  await row.waitFor({ state: 'detached' });
  assert.deepEqual(errors, []);
});
