/**
 * Does nothing by itself; the work is in the browser's variant.
 */
export {};
