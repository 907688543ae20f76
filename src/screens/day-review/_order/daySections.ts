export type DayReviewSectionId = 'stability' | 'nutrition' | 'energy' | 'habits' | 'metrics';

interface DayReviewVisibilityContext {
  hasGlucoseData: boolean;
}

interface DayReviewSectionDefinition {
  id: DayReviewSectionId;
  title: string;
  isVisible?: (day: DayReviewVisibilityContext) => boolean;
}

/** All sections, in the order for members who have not chosen their own. */
export const DAY_REVIEW_SECTIONS: readonly DayReviewSectionDefinition[] = [
  { id: 'stability', title: 'Glucose', isVisible: ({ hasGlucoseData }) => hasGlucoseData },
  { id: 'nutrition', title: 'Nutrition' },
  { id: 'energy', title: 'Energy' },
  { id: 'habits', title: 'Tracked habits' },
  { id: 'metrics', title: 'Metrics' },
];

const findSection = (id: string) => DAY_REVIEW_SECTIONS.find((section) => section.id === id);

export const getSectionTitle = (id: DayReviewSectionId): string => findSection(id)?.title ?? id;

export const getVisibleSections = (order: readonly DayReviewSectionId[], day: DayReviewVisibilityContext) =>
  order.filter((id) => findSection(id)?.isVisible?.(day) ?? true);

/** A section that is newer than the stored order comes first, so that the member sees it. */
export function mergeSectionOrder(stored: readonly string[] | null): DayReviewSectionId[] {
  const all = DAY_REVIEW_SECTIONS.map(({ id }) => id);
  if (!stored) return all;
  const known = [...new Set(stored)].flatMap((id) => findSection(id)?.id ?? []);
  return [...all.filter((id) => !known.includes(id)), ...known];
}
