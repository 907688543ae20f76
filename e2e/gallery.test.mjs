/*
 * Loads the gallery screen in one shared browser page and measures what is laid out there: where
 * touches land, how high buttons are and how texts scale. Each test opens the screen again with
 * its own query, so none depends on the theme or text size of another. Only the viewport carries
 * over, and the last test is the one that narrows it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';

const app = await openApp();
after(app.close);
const { page } = app;

async function openGallery(address) {
  await page.goto(`/gallery?${address}`);
  await page.getByRole('heading', { name: 'Gallery' }).waitFor();
}

test('every control answers to a finger that misses its middle by 21 points, or up to halfway to its neighbour', async () => {
  await openGallery('theme=dark');
  const { answered, missed } = await page.evaluate(() => {
    const controls = [...document.querySelectorAll('[role][tabindex="0"]:not([role=link])')]
      .filter((node) => getComputedStyle(node).pointerEvents !== 'none' && !node.closest('[inert]'))
      // A finger meets the whole card, a key only its face.
      .map((node) => ('face' in node.dataset ? node.closest('[role=presentation]') : node));
    // Distance from a point to the node's box, 0 inside it. For a box from 100 to 140 across, a
    // point level with it at x = 150 gives 10.
    const gap = (node, x, y) => {
      const { left, right, top, bottom } = node.getBoundingClientRect();
      return Math.hypot(Math.max(left - x, 0, x - right), Math.max(top - y, 0, y - bottom));
    };
    const press = (x, y) => {
      const target = document.elementFromPoint(x, y) ?? document.body;
      // A scroll view holds on to the pointer, which must be one that the browser knows: the mouse's.
      const finger = { bubbles: true, clientX: x, clientY: y, isPrimary: true, pointerId: 1 };
      target.dispatchEvent(new PointerEvent('pointerdown', finger));
      // Listeners run before dispatchEvent returns, so the held element can be read here, before
      // the cancel ends the press.
      const held = document.querySelector('[data-held]');
      target.dispatchEvent(new PointerEvent('pointercancel', finger));
      return held;
    };

    let answered = 0;
    const missed = [];
    for (const control of controls) {
      // elementFromPoint finds nothing outside the viewport, so the control is scrolled to the
      // middle before its box is measured.
      control.scrollIntoView({ block: 'center' });
      const { left, top, width, height } = control.getBoundingClientRect();
      // Controls that contain this one are left out: a point on it lies in them too, at gap 0, and
      // no reach would pass.
      const neighbours = controls.filter((other) => other !== control && !other.contains(control));
      for (const [across, down] of [
        [-1, 0],
        [1, 0],
        [0, -1],
        [0, 1],
      ]) {
        const at = (reach) => [left + width / 2 + across * reach, top + height / 2 + down * reach];
        // What lies on a control answers before it, as far as it reaches itself.
        const isNearest = (reach) =>
          neighbours.every(
            (other) =>
              gap(other, ...at(reach)) > (control.contains(other) ? 22 : gap(control, ...at(reach)) + 1),
          );
        // Steps inward from 21 until each separate neighbour is farther off than the control by
        // more than 1. With a control from 0 to 20 and a neighbour from 30 to 50, reach 15 fails
        // (5 against 5 + 1) and 14 passes (6 against 4 + 1).
        let reach = 21;
        while (reach > 0 && !isNearest(reach)) reach -= 1;
        if (reach === 0) continue;
        if (press(...at(reach)) === control) answered += 1;
        else
          missed.push(`${control.dataset.testid ?? control.textContent}: ${across * reach}, ${down * reach}`);
      }
    }
    return { answered, missed };
  });
  assert.deepEqual(missed, []);
  // A selector that finds nothing would leave missed empty and pass. With four directions each,
  // more than 200 answers take at least 51 controls.
  assert.ok(answered > 200);
});

test('buttons of one size are equally high, with and without an icon', async () => {
  await openGallery('theme=light&section=Main button');
  const heights = {};
  for (const size of ['large', 'medium', 'medium-compact', 'small']) {
    const sizes = ['', '.left', '.right', '.icon'].map(async (icon) => {
      const box = await page.getByTestId(`gallery.${size}${icon}`).boundingBox();
      return box.height;
    });
    // Equal heights collapse to one entry, so a single odd button leaves two and fails the
    // comparison.
    heights[size] = [...new Set(await Promise.all(sizes))];
  }
  assert.deepEqual(heights, { large: [56], medium: [44], 'medium-compact': [38], small: [32] });
});

test('texts grow with the text size as far as they may, and none leaves a narrow page', async () => {
  await page.setViewportSize({ width: 360, height: 800 });
  await openGallery('text=1.5');
  const sizeOf = (text) =>
    page.getByText(text, { exact: true }).evaluate((node) => getComputedStyle(node).fontSize);
  // 25.5 is 17 × 1.5, the full text size; 20.4 below is 17 × 1.2, where growth stops at a fifth.
  assert.equal(await sizeOf('Headline'), '25.5px');
  assert.equal(await sizeOf('Grows by a fifth at the most'), '20.4px');
  const tooWide = await page.evaluate(() => {
    const scrollsSideways = (node) =>
      node &&
      (['auto', 'scroll'].includes(getComputedStyle(node).overflowX) || scrollsSideways(node.parentElement));
    return (
      [...document.querySelectorAll('[dir=auto]')]
        // What slides in when a row is swiped is not there yet.
        .filter((text) => text.checkVisibility({ opacityProperty: true }))
        .filter((text) => text.getBoundingClientRect().right > innerWidth && !scrollsSideways(text))
        .map((text) => text.textContent)
    );
  });
  assert.deepEqual(tooWide, []);
  assert.deepEqual(app.errors, []);
});
