let last = 0;

/** Tells the foods of a meal apart while it is put together. Unique within a run of the app. */
export const createClientId = (): string => `item-${++last}`;
