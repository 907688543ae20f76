/** The weights that the app's face has. */
export const FigmaFontWeight = { regular: '400', medium: '500', demiBold: '600' } as const;

export type FigmaFontWeight = (typeof FigmaFontWeight)[keyof typeof FigmaFontWeight];
