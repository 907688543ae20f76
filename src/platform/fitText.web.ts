/**
 * Lets the browser size an input by its content instead of by a default width.
 */
export const fitText = { fieldSizing: 'content' };
