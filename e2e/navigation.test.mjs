import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { drag } from './drag.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

async function middleOf(name) {
  const { x, y, width, height } = await page.getByRole('button', { name, exact: true }).boundingBox();
  return { x: x + width / 2, y: y + height / 2 };
}

test('a member drags from tab to tab, and an address leads to its screen with a way back', async () => {
  await signIn(page);
  await page.getByTestId('Now-screen').waitFor();
  await drag(page, await middleOf('Today'), await middleOf('More'));
  const more = page.getByText('Manage your app settings and preferences');
  await more.waitFor();
  await page.reload();
  await more.waitFor();

  await page.goto('/now/nothing/here');
  await page.getByText('The URL could not be found').waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByTestId('Now-screen').waitFor();
  assert.deepEqual(errors, []);
});
