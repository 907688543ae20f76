import type * as phone from './memoryWarning';

/** A browser warns nobody. */
export const onMemoryWarning: typeof phone.onMemoryWarning = () => () => {};
