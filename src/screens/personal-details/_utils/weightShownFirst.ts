/** Pounds, where no weight is known. */
export const WEIGHT_SHOWN_FIRST = 150;
