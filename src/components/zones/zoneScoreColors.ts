import { scoreColors } from '@/design-system/theme/scoreColors';

/** A score without colours of its own takes those of 1. */
const colored = (displayedScore: number) =>
  ([2, 3, 4, 5, 6, 7, 8, 9, 10] as const).find((score) => score === displayedScore) ?? 1;

export const zoneScoreBackgroundColor = (displayedScore: number): string =>
  scoreColors[`scoreFill${colored(displayedScore)}`];

export const zoneScoreTextColor = (displayedScore: number): string =>
  scoreColors[`scoreText${colored(displayedScore)}`];
