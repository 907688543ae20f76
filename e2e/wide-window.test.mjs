/*
 * Checks that the app's first window holds no frame, while one 1280 pixels wide runs the app in an
 * iframe and keeps the path in its own address.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';

const app = await openApp();
after(app.close);

test('a wide window shows the app at phone size, and its address opens the same screen', async () => {
  assert.equal(await app.page.locator('iframe').count(), 0);

  const browser = app.page.context().browser();
  const page = await browser.newPage({ viewport: { width: 1280, height: 1000 } });
  // The page around the frame stops its own loading.
  await page.goto(new URL('/gallery', app.page.url()).href, { waitUntil: 'commit' });
  const phone = page.frameLocator('iframe');
  await phone.getByText('Gallery', { exact: true }).waitFor();
  // This is evaluated within the frame, so it gives the frame's inner size, not the window's 1280
  // by 1000.
  assert.deepEqual(await phone.locator('body').evaluate(() => [innerWidth, innerHeight]), [412, 915]);
  assert.equal(new URL(page.url()).pathname, '/gallery');
});
