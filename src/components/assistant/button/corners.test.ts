/*
 * Checks with one sample screen where a button comes to rest and how far it can be dragged.
 */
import { findNearestCorner, getCorners, keepInSpace } from './corners';

const space = {
  width: 400,
  height: 900,
  top: 40,
  bottom: 20,
  left: 0,
  right: 0,
  size: 56,
  cornerPadding: 12,
};

test('a released button goes to the nearest corner, to the earlier one when two are equally near', () => {
  const corners = getCorners(space);
  expect(corners.at(-1)).toEqual({ x: 332, y: 744, position: 'bottom-right' });
  const release = (x: number, y: number) => findNearestCorner(corners, x, y)?.position;
  // 172 is halfway between 12 and 332, the left and right positions.
  expect(release(172, 100)).toBe('top-left');
  expect(release(172, 800)).toBe('bottom-left');
  expect(release(200, 500)).toBe('bottom-right');
});

test('a dragged button stays in the safe area, and may pass over the tab bar', () => {
  expect(keepInSpace(space, -50, -50)).toEqual({ x: 12, y: 48 });
  // 332 is 400 - 56 - 12, and 812 is 900 - 20 - 56 - 12, lower than the corner's 744.
  expect(keepInSpace(space, 999, 999)).toEqual({ x: 332, y: 812 });
});
