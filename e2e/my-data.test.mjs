/*
 * Finds metrics by search, opens their trends and checks the average, the chart's description and
 * the list of days. The second test goes two steps back from where the first ends, then logs water
 * with the water trend still open and waits for the chart to describe itself differently.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

/**
 * Matches a card by the start of its accessible name, such as "Steps, 7-day avg". The name becomes
 * part of a pattern, so it must hold no characters with a special meaning there.
 */
const card = (name) => page.getByRole('button', { name: new RegExp(`^${name}, \\d+-day avg`) }).last();

test('a member finds a metric, and sees how it has developed and every day behind it', async () => {
  await signIn(page);
  await page.getByText('My Data', { exact: true }).first().click();
  await page.getByPlaceholder('Search metrics').fill('steps');
  // Members who see little open it with a key.
  await card('Steps').press('Enter');

  const screen = page.getByTestId('TrendDetails-screen');
  // The pattern needs a thousands separator, so only an average of 1,000 or more fits.
  const average = screen.getByText(/^\d+,\d{3}$/).first();
  await average.waitFor();
  await page.getByRole('tab', { name: '90d', exact: true }).last().click();
  await page.getByRole('tab', { name: '90d', exact: true, selected: true }).last().waitFor();
  await average.waitFor();
  await screen.getByRole('img', { name: /^Lowest [\d,]+ steps on .+, highest .+, latest / }).waitFor();

  await page.getByRole('button', { name: 'See all data' }).click();
  const days = page.getByTestId('TrendsAllData-screen').getByText(/^[\d,]+\ssteps$/);
  // nth counts from 0, so at least eleven days have to be listed.
  await days.nth(10).waitFor();
  assert.deepEqual(errors, []);
});

test('what the member logs meanwhile counts in a trend that is open', async () => {
  await page.goBack();
  await page.goBack();
  await page.getByPlaceholder('Search metrics').fill('water');
  await card('Water Intake').press('Enter');
  const chart = page.getByRole('img', { name: /latest \d+ oz on / });
  const before = await chart.getAttribute('aria-label');

  await page.getByTestId('Logging-tab').click();
  await page.getByRole('button', { name: 'Water', exact: true }).click();
  await page.getByRole('button', { name: '12 fluid ounces' }).click();
  await page.getByRole('button', { name: 'Log water' }).click();
  // and() asks for an element that is the chart and no longer has the old label.
  await chart.and(page.locator(`:not([aria-label="${before}"])`)).waitFor();
  assert.deepEqual(errors, []);
});
