import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { signOut } from './signOut.mjs';
import { until } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const today = page.getByTestId('Now-screen');
const asked = (name) => standIn.requests.filter((request) => request.name === name).length;

/** All that the browser keeps for the app, as one text: its values, and the files with the database. */
const stored = () =>
  page.evaluate(async () => {
    const texts = [JSON.stringify(localStorage), JSON.stringify(sessionStorage)];
    // A file that changes while it is read is read again.
    const textOf = (entry) =>
      entry
        .getFile()
        .then((file) => file.text())
        .catch((error) => (error.name === 'NotReadableError' ? textOf(entry) : Promise.reject(error)));
    async function read(folder) {
      for await (const entry of folder.values()) {
        if (entry.kind === 'directory') await read(entry);
        else texts.push(await textOf(entry));
      }
    }
    await read(await navigator.storage.getDirectory());
    return texts.join();
  });

test('a visitor reads what is wrong with a sign-in', async () => {
  const button = page.getByRole('button', { name: 'Sign In' });
  await button.click();
  await page.getByLabel('Email').waitFor();
  await button.click();
  await page.getByText('Email is required. Password is required.').waitFor();
  assert.equal(asked('InitiateAuth'), 0);

  await page.getByLabel('Email').fill('ann@example.com');
  await page.getByLabel('Password', { exact: true }).fill('wrong-password');
  await button.click();
  await page.getByText('Incorrect username or password.').waitFor();
  await page.getByTestId('back').click();
  await page.getByText('Live healthier, longer').waitFor();
});

test('a member signs in, stays signed in without a network and leaves nothing behind', async () => {
  standIn.requests.length = 0;
  await signIn(page, ' Ann@Example.COM ');
  await today.waitFor();
  await until(async () => /ann@example.com/.test(await stored()) && /FOOD_WITH_MACROS/.test(await stored()));
  standIn.fail({ on: '*', offline: true, times: Infinity });
  await page.reload();
  await today.waitFor();
  standIn.heal();
  assert.equal(asked('InitiateAuth'), 1);
  await signOut(page);
  await page.getByText('Live healthier, longer').waitFor();
  await page.waitForTimeout(1500); // delayed saves of the caches would come back within a second
  assert.doesNotMatch(await stored(), /\bann\b|miller|FOOD_WITH_MACROS/i);
  const sessionKeys = await page.evaluate(() =>
    Object.entries(localStorage).filter(([key]) => key.includes('TIDERA_SESSION')),
  );
  assert.deepEqual(sessionKeys, [['tidera\\TIDERA_SESSION_KEY', 'false']]);

  await page.reload();
  await page.getByText('Live healthier, longer').waitFor();

  // Until they come it is not known that Ben has set-up tasks in place of the steps of others.
  standIn.fail({ on: 'feature flags', delayMs: 5000 });
  await signIn(page, 'ben@example.com');
  await today.waitFor();
  await until(async () => (await stored()).includes('ben@example.com'));
  assert.deepEqual(errors, []);
});
