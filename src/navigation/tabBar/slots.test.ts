/*
 * Checks where a flung finger lands among the tabs, and how far a keyboard lifts the logging menu.
 */
import { getLoggingPopupMenuKeyboardTranslateY } from './getLoggingPopupMenuKeyboardTranslateY';
import { getSlotOfFling } from './slots';

const slots = { visibleRouteIndices: [0, 2, 3], contentPadding: 10, slotWidth: 100 };

// Velocity counts for 0.15 s: 60 + 1000 * 0.15 = 210, and (210 - 10) / 100 is slot 2. At 9000 the
// raw slot is 14, held to 2.
test.each([
  [60, 0, 0],
  [60, 1000, 2],
  [60, 9000, 2],
  [250, -9000, 0],
])('a finger let go at %d with %d points a second lands on slot %d', (x, velocity, slot) => {
  expect(getSlotOfFling(x, velocity, slots)).toBe(slot);
});

const heights = { popupBottomOffset: 100, popupHeight: 500, screenHeight: 800, topInset: 40 };

test.each([
  [300, 500, -160], // the top of the screen stops it
  [300, 300, -200],
  [90, 500, 0],
])('a keyboard of %d lifts a menu of %d by %d', (keyboardHeight, popupHeight, lift) => {
  const place = { ...heights, keyboardHeight, popupHeight };
  expect(getLoggingPopupMenuKeyboardTranslateY(place)).toBe(lift);
});
