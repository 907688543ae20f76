import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page } = app;

test('a new member reads an explanation, and its task is done', async () => {
  const shown = (locator) => locator.filter({ visible: true }).last();
  await signIn(page, 'ben@example.com');
  await page.getByText('My Setup Tasks').click();
  await shown(page.getByText('Learn the basics')).click();
  await page.getByRole('button', { name: 'Start' }).click();
  const next = page.getByRole('button', { name: 'Next', exact: true });
  // The second tap of two comes while the next page is still on its way. It neither skips one nor ends the task.
  for (const _ of ['second page', 'last page']) {
    await next.dblclick();
    await page.waitForTimeout(1000);
  }
  await page.getByRole('button', { name: 'Got It' }).click();
  // The next open task is offered at once.
  await page.getByText('What the coming weeks will bring.').waitFor();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await shown(page.getByLabel(/^1 of \d+ done/)).waitFor();
  assert.deepEqual(errors, []);
});
