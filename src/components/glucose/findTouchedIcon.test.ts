/*
 * Checks which icon a touch picks, by distance and by order.
 */
import { findTouchedIcon } from './findTouchedIcon';

const ICONS = [
  { id: 'breakfast', x: 100, y: 50 },
  { id: 'walk', x: 112, y: 50 },
  { id: 'lunch', x: 200, y: 80 },
  { id: 'pill', x: 200, y: 80 },
];

// The first touch is about 10.2 from breakfast and 2.8 from walk. The last is 19 from both icons,
// beyond the reach of 18.
test.each([
  ['between two icons, on the nearer one', { x: 110, y: 52 }, undefined, 'walk'],
  ['on two in one place, on the later one', { x: 203, y: 80 }, undefined, 'pill'],
  ['on two in one place, on the active one', { x: 203, y: 80 }, 'lunch', 'lunch'],
  ['above an icon, on the line', { x: 200, y: 61 }, undefined, undefined],
])('a finger lies %s', (_, touch, activeId, id) => {
  expect(findTouchedIcon(ICONS, (icon) => icon, touch, activeId)?.id).toBe(id);
});
