/*
 * Checks the sheet's geometry on a screen 800 high, with each case overriding only the
 * surroundings it is about.
 */
import { getSheetLayout, type SheetSurroundings } from './getSheetLayout';

const layout = (around: Partial<SheetSurroundings>) =>
  getSheetLayout({
    isMaximized: false,
    screenHeight: 800,
    top: 40,
    bottom: 34,
    keyboardHeight: 0,
    keyboardProgress: 0,
    ...around,
  });

// The usual height is 0.65 × 800 = 520. A keyboard of 300 leaves 800 - 300 - 40 = 460, so the
// sheet shrinks; one of 200 leaves 560, and it only moves up.
test('the sheet stands on the keyboard, and its upper edge stays on a short screen', () => {
  expect(layout({})).toMatchObject({ height: 520, lift: 0, paddingBottom: 34 });
  expect(layout({ keyboardHeight: 40, keyboardProgress: 0.5 })).toMatchObject({ paddingBottom: 14 });
  expect(layout({ keyboardHeight: 200, keyboardProgress: 1 })).toMatchObject({ height: 520, lift: 200 });
  const squeezed = layout({ keyboardHeight: 300, keyboardProgress: 1 });
  expect(squeezed).toMatchObject({ height: 460, lift: 300, paddingBottom: 0 });
  expect(800 - squeezed.lift - squeezed.height).toBe(40);
});

test('maximised it ends where the keyboard begins', () => {
  const around = { isMaximized: true, keyboardHeight: 300, keyboardProgress: 1 };
  expect(layout(around)).toMatchObject({ height: 500, bottom: 300, paddingTop: 40, paddingBottom: 0 });
});
