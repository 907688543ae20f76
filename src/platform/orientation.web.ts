import type * as phone from './orientation';

/** Only an installed page may turn the screen of a browser. */
export const lockScreen: typeof phone.lockScreen = async () => {};
export const lockUpright: typeof phone.lockUpright = async () => {};
