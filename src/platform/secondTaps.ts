/** A finger that comes back sooner taps twice. */
const DOUBLE_TAP_MS = 300;

let lastTouch = -Infinity;

/** When each screen last came to the front, by the key of its route. */
const frontSince = new Map<string, number>();

/** All controls of the screen count as new from now on. */
export const noteScreenInFront = (screen: string): void => void frontSince.set(screen, performance.now());

/**
 * Tells at the beginning of each touch whether it is the second half of a double tap that meets a control which only
 * the first half has brought there, be it alone or with its screen. Nobody can have meant that one.
 */
export function isSecondTapOnNewControl(controlSince: number, screen = '', now = performance.now()): boolean {
  const since = Math.max(controlSince, frontSince.get(screen) ?? 0);
  const isMeant = now - lastTouch > DOUBLE_TAP_MS || since < lastTouch;
  if (isMeant) lastTouch = now;
  return !isMeant;
}
