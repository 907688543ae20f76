import { Accelerometer } from 'expo-sensors';

/** How the phone is pulled, in multiples of gravity. */
export interface Pull {
  x: number;
  y: number;
  z: number;
}

/** Tells how the phone is pulled, once in that time. Gives the function that ends it. */
export function watchAccelerometer(everyMs: number, onPull: (pull: Pull) => void): () => void {
  Accelerometer.setUpdateInterval(everyMs);
  const subscription = Accelerometer.addListener(onPull);
  return () => subscription.remove();
}
