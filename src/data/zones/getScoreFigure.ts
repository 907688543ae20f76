/** A part of a score, from 0 to 1, as the whole number from 1 to 10 that members see. */
export const getScoreFigure = (score: number): number => Math.min(Math.max(Math.ceil(score * 10), 1), 10);
