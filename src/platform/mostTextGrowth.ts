/** How far texts grow with the phone's setting, unless they set a lower limit themselves. */
export const MOST_TEXT_GROWTH = 1.5;
