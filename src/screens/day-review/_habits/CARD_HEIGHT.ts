/** Of the cards of the day's habits. */
export const CARD_HEIGHT = 245;
