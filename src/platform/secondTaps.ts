/** A finger that comes back sooner taps twice. */
const DOUBLE_TAP_MS = 300;

let lastTouch = -Infinity;

/**
 * Tells at the beginning of each touch whether it is the second half of a double tap that meets a control which only
 * the first half has brought there. Nobody can have meant that one.
 */
export function isSecondTapOnNewControl(controlSince: number, now = performance.now()): boolean {
  const isMeant = now - lastTouch > DOUBLE_TAP_MS || controlSince < lastTouch;
  if (isMeant) lastTouch = now;
  return !isMeant;
}
