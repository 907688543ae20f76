/** The knob is alike whether the switch is on or off. */
export const knobLooks = (color: string): object => ({ thumbColor: color });
