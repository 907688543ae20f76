/**
 * Turns a named size into points; a number passes through as it is.
 */
const SIZES = { tiny: 16, small: 20, medium: 24, large: 28, extraLarge: 32, warning: 40 };

export type IconSize = keyof typeof SIZES | number;

export const getIconSize = (size: IconSize): number => (typeof size === 'number' ? size : SIZES[size]);
