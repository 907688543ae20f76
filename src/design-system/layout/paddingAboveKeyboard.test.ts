/*
 * Checks the padding under a bottom bar at both ends of the keyboard's way, in between, and
 * without an inset.
 */
import { paddingAboveKeyboard } from './paddingAboveKeyboard';

// With 340 and 34 the keyboard has covered the inset at 34 / 340 = 0.1, so 0.05 is half of the way
// from 44 to 5, which is 24.5. An inset of 0 is covered at once.
it.each([
  { height: 340, progress: 0, bottomInset: 34, padding: 44 },
  { height: 340, progress: 0.05, bottomInset: 34, padding: 24.5 },
  { height: -340, progress: 0.05, bottomInset: 34, padding: 24.5 },
  { height: 340, progress: 0.1, bottomInset: 34, padding: 5 },
  { height: 340, progress: 1, bottomInset: 34, padding: 5 },
  { height: 0, progress: 1, bottomInset: 34, padding: 44 },
  { height: 340, progress: 0.01, bottomInset: 0, padding: 5 },
  { height: 340, progress: 0, bottomInset: undefined, padding: 10 },
  { height: 340, progress: 0.5, bottomInset: undefined, padding: 7.5 },
])('leaves $padding at $progress of $height above $bottomInset', ({ bottomInset, padding, ...keyboard }) => {
  expect(paddingAboveKeyboard(keyboard, bottomInset)).toBeCloseTo(padding);
});
