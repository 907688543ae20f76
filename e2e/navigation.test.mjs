import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;

async function drag(from, to) {
  const [start, end] = await Promise.all(
    [from, to].map(async (name) => {
      const { x, y, width, height } = await page.getByRole('button', { name, exact: true }).boundingBox();
      return { x: x + width / 2, y: y + height / 2 };
    }),
  );
  const client = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) => client.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', start);
  for (let step = 1; step <= 10; step++)
    await touch('touchMove', { x: start.x + ((end.x - start.x) * step) / 10, y: start.y });
  await touch('touchEnd');
}

test('a member drags from tab to tab, and an address leads to its screen with a way back', async () => {
  await signIn(page);
  await page.getByTestId('Now-screen').waitFor();
  await drag('Today', 'More');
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
