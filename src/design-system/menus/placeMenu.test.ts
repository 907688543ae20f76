/*
 * Checks `placeMenu` on a single screen with one menu size, changing only the trigger.
 */
import { placeMenu } from './placeMenu';

/**
 * With the margin of 8, a menu may reach from 48 to 772. A trigger at y 700 leaves 24 below, so
 * the menu's top is 700 - 4 - 192 = 504.
 */
const screen = { width: 400, height: 800, top: 40, bottom: 20 };
const menu = { width: 220, height: 192 };

test.each([
  ['below its trigger', { x: 20, y: 100, width: 44, height: 44 }, { left: 20, top: 148 }],
  ['upwards near the lower edge', { x: 20, y: 700, width: 44, height: 44 }, { left: 20, top: 504 }],
  [
    'to the left of a trigger at the right edge',
    { x: 350, y: 100, width: 44, height: 44 },
    { left: 172, top: 148 },
  ],
  ['over a row that fills the screen', { x: 0, y: 48, width: 400, height: 740 }, { left: 8, top: 48 }],
])('opens %s', (_, trigger, place) => expect(placeMenu(trigger, menu, screen)).toMatchObject(place));
