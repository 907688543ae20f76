/** A clock in milliseconds that never gives one time twice, however quickly it is asked. */
export function risingClock(): () => number {
  let last = 0;
  return () => (last = Math.max(Date.now(), last + 1));
}
