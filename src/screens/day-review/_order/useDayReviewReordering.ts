/*
 * Keeps the order of the review's sections while it is being changed and after. A draft covers the
 * stored order from the first move until it is saved, and the screen reads whichever applies. Each
 * step is also reported to analytics.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';

import { moveRow } from '@/design-system/lists/reorder';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { type DayReviewSectionId, mergeSectionOrder } from './daySections';

/**
 * Positions count from 1: with energy in front, energy_position is 1.
 */
const describeOrder = (order: readonly DayReviewSectionId[]) => ({
  section_order: order.join(','),
  section_count: order.length,
  ...Object.fromEntries(order.map((id, index) => [`${id}_position`, index + 1])),
});

/** The member's order of the sections, and the mode in which she changes it. Only `handleReorderDone` stores it. */
export function useDayReviewReordering() {
  const [stored, setStored] = usePersistedOptionalPayload<string[]>('day_review_sections_order');
  // The merge builds a new array each time. Without the memo the effect below would report a view
  // on every render.
  const storedOrder = useMemo(() => mergeSectionOrder(stored), [stored]);
  // Undefined as long as nothing has been moved, which also drives userMadeChanges.
  const [changed, setChanged] = useState<DayReviewSectionId[]>();
  const [isReorderMode, setIsReorderMode] = useState(false);
  const sections = changed ?? storedOrder;

  useEffect(() => {
    posthogCapture('Day Review - Section Order Viewed', describeOrder(sections));
  }, [sections]);

  const handleToggleReorderMode = useCallback(() => {
    setIsReorderMode(!isReorderMode);
    posthogCapture('Day Review - Toggle Reorder Mode', { enabled: !isReorderMode });
  }, [isReorderMode]);

  const moveSection = useCallback(
    (from: number, to: number) => {
      // Moves start from the order on screen, so a second move builds on the first.
      setChanged(moveRow(sections, from, to));
      posthogCapture('Day Review - User Changed Section Order');
    },
    [sections],
  );

  const handleReorderDone = useCallback(() => {
    setIsReorderMode(false);
    if (changed) {
      // Stored before the draft is cleared, because the screen then falls back to the stored
      // order.
      setStored(changed);
      setChanged(undefined);
      posthogCapture('Day Review - Section Order Changed', describeOrder(changed));
    }
    // Reported even where nothing was moved, unlike the change itself.
    posthogCapture('Day Review - Reorder Mode Done');
  }, [changed, setStored]);

  return {
    isReorderMode,
    sections,
    userMadeChanges: !!changed,
    handleToggleReorderMode,
    moveSection,
    handleReorderDone,
  };
}
