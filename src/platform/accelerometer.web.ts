import type * as phone from './accelerometer';

export type { Pull } from './accelerometer';

/** Nobody shakes a browser. */
export const watchAccelerometer: typeof phone.watchAccelerometer = () => () => {};
