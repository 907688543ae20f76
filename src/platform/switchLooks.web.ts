import type * as phone from './switchLooks';

/** A browser's switch has a colour of its own for the knob while it is on. */
export const knobLooks: typeof phone.knobLooks = (color) => ({ thumbColor: color, activeThumbColor: color });
