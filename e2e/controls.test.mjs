import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;
const client = await page.context().newCDPSession(page);
const touch = (type, ...touchPoints) => client.send('Input.dispatchTouchEvent', { type, touchPoints });

const openGallery = async (section) => {
  await page.goto(`/gallery?section=${section}`);
  await page.getByTestId(`gallery.${section}`).waitFor();
};
const press = (name) => page.getByRole('button', { name, exact: true }).first().click();
const placeOf = async (text) => {
  const { x, y } = await page.getByText(text, { exact: true }).first().boundingBox();
  return { x: x + 5, y: y + 5 };
};

/** A finger that rests for a moment before it is lifted, so that it throws nothing. */
async function drag({ x, y }, right, down) {
  await touch('touchStart', { x, y });
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: x + (right * step) / 10, y: y + (down * step) / 10 });
    await page.waitForTimeout(20);
  }
  await page.waitForTimeout(150);
  await touch('touchEnd');
}

test('a sheet springs back after a short pull and goes after a long one', async () => {
  await openGallery('Sheets');
  await press('Sheet');
  const title = page.getByText('Connect your sensor');
  await title.waitFor();
  await page.waitForTimeout(600);
  const place = await placeOf('Connect your sensor');
  await drag(place, 0, 60);
  await page.waitForTimeout(600);
  assert.deepEqual(await placeOf('Connect your sensor'), place);
  await drag(place, 0, 260);
  await title.waitFor({ state: 'hidden' });
});

test('a long press opens the menu of a card, a tap presses the card', async () => {
  await openGallery('Sheets');
  const card = await placeOf('Greek yogurt with berries');
  await touch('touchStart', card);
  await page.getByText('Delete', { exact: true }).waitFor();
  await touch('touchEnd');
  assert.equal(await page.getByText('Pressed', { exact: true }).count(), 0);
  await page.getByText('Delete', { exact: true }).click();
  await page.getByText('Change time').waitFor({ state: 'hidden' });
  await page.getByText('Greek yogurt with berries').click();
  await page.getByText('Pressed', { exact: true }).waitFor();
});

test('a pager opens on the page that was chosen last', async () => {
  await openGallery('Pagers');
  const isOnScreen = (text) =>
    page.waitForFunction((words) => {
      const found = [...document.querySelectorAll('[dir=auto]')].find((node) => node.textContent === words);
      const box = found?.getBoundingClientRect();
      return box && box.left >= 0 && box.right <= innerWidth;
    }, text);
  await isOnScreen('Habits');
  await drag({ ...(await placeOf('Habits')), x: 300 }, -250, 0);
  await isOnScreen('Macros');
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('@gallery:'));
  await page.reload();
  await isOnScreen('Macros');
});

test('a choice dragged past its end is the last one', async () => {
  await openGallery('Controls');
  await drag(await placeOf('14d'), 320, 0);
  await page.getByRole('tab', { name: '90d', selected: true }).waitFor();
  assert.deepEqual(errors, []);
});
