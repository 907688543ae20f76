/** Of the cards of the day's meals: as high as the nutrients of a day in the light theme, where they have a frame. */
export const CARD_HEIGHT = 292;
