import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';

const app = await openApp();
after(app.close);

test('a member signs in and is still signed in after a reload', async () => {
  const { page, standIn, errors } = app;
  await page.getByLabel('Email').fill('ann@example.com');
  await page.getByLabel('Password', { exact: true }).fill('sample-password');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByText('Hello Ann').waitFor();

  await page.reload();
  await page.getByText('Hello Ann').waitFor();
  const signIns = standIn.requests.filter(({ name }) => name === 'InitiateAuth');
  assert.equal(signIns.length, 1);
  assert.deepEqual(errors, []);
});
