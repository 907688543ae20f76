/** The text with, on a line of its own, a note that the log does not count in its zone. */
export const appendExcludedFromZoneLabel = (
  text: string | null | undefined,
  isExcluded: boolean,
): string | undefined => [text, isExcluded && 'Excluded from zone'].filter(Boolean).join('\n') || undefined;

export const getExcludedFromZoneOpacity = (isExcluded: boolean): number => (isExcluded ? 0.5 : 1);
