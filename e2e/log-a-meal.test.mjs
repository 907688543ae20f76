import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

const button = (name) => page.getByRole('button', { name, exact: true });

test('a member searches for a food, saves it as a meal and sees it on Today', async () => {
  await signIn(page);
  // Ann's sensor can have alarmed her today.
  await page.addLocatorHandler(page.getByRole('alertdialog', { name: 'Dexcom Alerts' }), () =>
    button('Dismiss').click(),
  );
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
  await page.getByText(/^2 cups?\b/).waitFor();
  await button('Save').click();
  await page.getByText('Meal with 1 item created successfully').waitFor();
  await page.getByTestId('Now-screen').getByText('Lentil Soup').first().waitFor();
  assert.deepEqual(errors, []);
});
