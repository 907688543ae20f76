import type { Pull } from '@/platform/accelerometer';

/** In multiples of gravity. Running with the phone in a pocket stays below. */
const JOLT = 2.5;
const JOLTS_OF_A_SHAKE = 4;
/** After such a pause the next jolt begins another shake. */
const PAUSE_MS = 600;

/** Takes one sample after another with its time, and calls once for each shake, however long it lasts. */
export function createShakeDetector(onShake: () => void): (pull: Pull, now: number) => void {
  let jolts = 0;
  let last = -Infinity;
  return ({ x, y, z }, now) => {
    if (Math.hypot(x, y, z) < JOLT) return;
    // The phone's clock can also be set back.
    jolts = Math.abs(now - last) > PAUSE_MS ? 1 : jolts + 1;
    last = now;
    if (jolts === JOLTS_OF_A_SHAKE) onShake();
  };
}
