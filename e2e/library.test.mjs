/*
 * Takes one page through news of the app, a recipe with its video and bookmark, and articles that
 * link to each other. The tests run in order: the first signs in, and the others carry on in that
 * session, the recipe test from the very screen where the first ends.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page, standIn } = app;

const heading = (name) => page.getByRole('heading', { name }).last();
/**
 * The name may also be a pattern, as for the recipe below; exact then has no effect.
 */
const press = (name) => page.getByRole('button', { name, exact: true }).last().click();

test('news of the app open over the day, once', async () => {
  // The news is posted before the sign-in, so that it is there when the day first opens.
  await fetch(`${standIn.url}/news`, { method: 'POST' });
  await signIn(page);
  await heading('Your glucose, next to your meals').waitFor();
  await press('Close');
  await page.getByTestId('Now-screen').waitFor();
  await page.reload();
  await page.getByText('Today,', { exact: false }).first().waitFor();
  // An absence cannot be awaited, so the news gets three seconds after Today is up to open again
  // before the check that it did not.
  await page.waitForTimeout(3000);
  assert.equal(await heading('Your glucose, next to your meals').isVisible(), false);
});

test('a member finds a recipe, watches how it is made and keeps it', async () => {
  await press('More');
  await page.getByRole('button', { name: /^Library/ }).click();
  await press('Search');
  await page.getByPlaceholder(/^Search for/).fill('brazil nut');
  await press(/^Brazil nut cookie dough bites/);

  await press('Play video');
  // A readyState above 0 means that the browser knows at least the metadata of the video; the
  // picture is not tapped before that.
  await page.waitForFunction(() => document.querySelector('video')?.readyState > 0);
  const pause = page.getByRole('button', { name: 'Pause', exact: true });
  await page.getByTestId('VideoPlayer.picture').click();
  await pause.click();
  assert.equal(await page.evaluate(() => document.querySelector('video').paused), true);

  await press('Bookmark');
  await press('Back');
  await press('Bookmarks');
  await page
    .getByRole('button', { name: /^Brazil nut cookie dough bites/ })
    .last()
    .waitFor();
});

test('a link opens an article of the CMS, and its own links open the next', async () => {
  await page.goto('/learn/low-and-high-glucose-data');
  await page.getByText('When the line is high').waitFor();
  await page.getByText('how a sensor works').click();
  await page.getByText('Why it lags behind').waitFor();
  await page.getByTestId('back').last().click();
  await page.getByText('When the line is high').waitFor();
  assert.deepEqual(errors, []);
});
