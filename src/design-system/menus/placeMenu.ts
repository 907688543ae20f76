import type { LayoutRectangle } from 'react-native';

const EDGE = 8;
const GAP = 4;

/** Puts a menu at its trigger: below it, or above where there is no room, and never over an edge of the screen. */
export function placeMenu(
  trigger: LayoutRectangle,
  menu: { width: number; height: number },
  screen: { width: number; height: number; top: number; bottom: number },
): { left: number; top: number; maxHeight: number; opensUpwards: boolean } {
  const [highest, lowest] = [screen.top + EDGE, screen.height - screen.bottom - EDGE];
  const below = trigger.y + trigger.height + GAP;
  const roomBelow = lowest - below;
  const roomAbove = trigger.y - GAP - highest;
  const opensUpwards = menu.height > roomBelow && roomAbove > roomBelow;
  const maxHeight = Math.min(menu.height, Math.max(opensUpwards ? roomAbove : roomBelow, 3 * 48));
  const top = opensUpwards ? trigger.y - GAP - maxHeight : below;
  const isOnTheRight = trigger.x + trigger.width / 2 > screen.width / 2;
  const left = isOnTheRight ? trigger.x + trigger.width - menu.width : trigger.x;
  return {
    left: Math.min(Math.max(left, EDGE), screen.width - menu.width - EDGE),
    top: Math.min(Math.max(top, highest), lowest - maxHeight),
    maxHeight,
    opensUpwards,
  };
}
