/*
 * Tries the touch controls of the gallery page: sheets, card menus, pagers, range markers and
 * tabs. Each test opens its section afresh by address, so none needs the state of another. Fingers
 * are imitated by touch events sent over Chromium's debugging protocol, either one by one or
 * through the shared drag helper, and the outcome is read from positions, labels and selected
 * states. The last test also checks the errors gathered on the way.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { drag } from './drag.mjs';
import { openApp } from './openApp.mjs';
import { restingPlace } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, errors } = app;
const client = await page.context().newCDPSession(page);
/**
 * The points are those still on the screen, so a "touchEnd" is sent with none.
 */
const touch = (type, ...touchPoints) => client.send('Input.dispatchTouchEvent', { type, touchPoints });

const openGallery = async (section) => {
  await page.goto(`/gallery?section=${section}`);
  await page.getByTestId(`gallery.${section}`).waitFor();
};
const press = (name) => page.getByRole('button', { name, exact: true }).first().click();
const placeOf = async (text) => {
  const { x, y } = await page.getByText(text, { exact: true }).first().boundingBox();
  // Five pixels inside the corner of the box, so that the touch lands on the text and not on its
  // edge.
  return { x: x + 5, y: y + 5 };
};

/** Slow enough to throw nothing. */
const pull = ({ x, y }, right, down) =>
  drag(page, { x, y }, { x: x + right, y: y + down }, { stepMs: 20, holdMs: 150 });

test('a sheet springs back after a short pull and goes after a long one', async () => {
  await openGallery('Sheets');
  await press('Sheet');
  const title = page.getByText('Connect your sensor');
  await title.waitFor();
  // Used twice: both pulls start here, and after the short one the title has to be back at exactly
  // this place.
  const place = await restingPlace(title);
  await pull(place, 0, 60);
  assert.deepEqual(await restingPlace(title), place);
  await pull(place, 0, 260);
  await title.waitFor({ state: 'hidden' });
});

test('a long press opens the menu of a card, a tap presses the card', async () => {
  await openGallery('Sheets');
  const card = await placeOf('Greek yogurt with berries');
  await touch('touchStart', card);
  await page.getByText('Delete', { exact: true }).waitFor();
  await touch('touchEnd');
  // Lifting the finger after a long press must not count as a tap on the card.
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
      // Neighbouring pages can be in the document too, so finding the text is not enough: its
      // whole width has to lie inside the window. While the text is missing the result is
      // undefined, and the wait goes on.
      const found = [...document.querySelectorAll('[dir=auto]')].find((node) => node.textContent === words);
      const box = found?.getBoundingClientRect();
      return box && box.left >= 0 && box.right <= innerWidth;
    }, text);
  await isOnScreen('Habits');
  // The finger goes from 300 to 50 at the height of the heading, which turns one page on.
  await pull({ ...(await placeOf('Habits')), x: 300 }, -250, 0);
  await isOnScreen('Macros');
  // The reload must not come before the chosen page has been written to the browser's storage.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('@gallery:'));
  await page.reload();
  await isOnScreen('Macros');
});

test('the dots of a pager work after a touch that turned no page', async () => {
  await openGallery('Pagers');
  const dot = (number) => page.getByRole('button', { name: `Page ${number} of 3`, exact: true });
  const turnTo = async (number) => {
    await dot(number).click();
    await dot(number).and(page.locator('[aria-pressed=true]')).waitFor();
  };
  const { y } = await placeOf('Habits');
  // A tap, a pull straight down and a pull past the end all start on page 3 and leave the pager
  // there. After each of them the dot of page 1 still has to work.
  for (const [right, down] of [
    [0, 0],
    [0, 60],
    [-200, 0], // past the last page
  ]) {
    await turnTo(3);
    await pull({ x: 300, y }, right, down);
    await turnTo(1);
  }
});

test('two markers in one place go where they are pulled', async () => {
  await openGallery('Controls');
  const place = (side) => page.getByLabel(`Range, ${side}`).boundingBox();
  const values = () =>
    page.getByLabel(/^Range, /).evaluateAll((markers) => markers.map((marker) => marker.ariaValueNow));
  const pullBoth = async (right) => {
    // Touches the middle of the lower marker. When both lie in one place, either of them may be
    // the one on top.
    const { x, y, width, height } = await place('from');
    await pull({ x: x + width / 2, y: y + height / 2 }, right, 0);
  };
  await page.getByLabel('Range, from').scrollIntoViewIfNeeded();
  // The distance between the two markers brings the lower one exactly onto the upper one, at 8.
  await pullBoth((await place('to')).x - (await place('from')).x);
  assert.deepEqual(await values(), ['8', '8']);
  await pullBoth(100);
  assert.deepEqual(await values(), ['8', '10']);
  // From 8 and 10 this pull puts both at 10. The next one goes left, so the lower marker has to
  // give way while the upper one stays at 10.
  await pullBoth(100);
  await pullBoth(-100);
  const [low, high] = await values();
  assert.ok(Number(low) < 10 && high === '10', `${low} to ${high}`);
});

test('a choice dragged past its end is the last one', async () => {
  await openGallery('Controls');
  // The finger ends 320 pixels to the right of its start, and the last tab has to be selected
  // rather than none.
  await pull(await placeOf('14d'), 320, 0);
  await page.getByRole('tab', { name: '90d', selected: true }).waitFor();
  assert.deepEqual(errors, []);
});
