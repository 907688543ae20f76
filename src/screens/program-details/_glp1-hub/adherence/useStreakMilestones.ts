import { useEffect, useState } from 'react';

import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import { GLP1_ADHERENCE_LABELS } from '@/data/glp1/glp1AdherenceTexts';
import { findCrossedGLP1Milestone } from '@/data/glp1/glp1OccurrenceTrack';
import { Toast } from '@/design-system/toast/Toast';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

const CELEBRATION_MS = 1000;
const NO_STREAK = 'no-active-streak';

/** What was last seen of each streak. A streak is known by the day on which it began. */
type Memory = Partial<Record<GLP1BehaviorKind, { identity: string; count: number }>>;
const NOTHING_SEEN: Memory = {};

/** Which milestone the member has reached since, and what to remember from now on. */
export function findMilestone(behaviors: readonly GLP1AdherenceBehavior[], memory: Memory) {
  const next = { ...memory };
  let crossed: { kind: GLP1BehaviorKind; milestone: number } | undefined;
  for (const { isAvailable, kind, milestoneValues, streakCount: count, streakStartDate } of behaviors) {
    if (!isAvailable) continue;
    const identity = streakStartDate ?? NO_STREAK;
    const seen = memory[kind];
    if (seen?.identity === identity && seen.count === count) continue;
    next[kind] = { identity, count };
    // A streak that is seen for the first time has nothing to celebrate yet.
    if (seen?.identity !== identity) continue;
    const milestone = findCrossedGLP1Milestone(seen.count, count, milestoneValues);
    if (milestone) crossed ??= { kind, milestone };
  }
  return { next, crossed, hasChanged: behaviors.some(({ kind }) => next[kind] !== memory[kind]) };
}

/** Praises the member for a long streak, once on each phone. Gives the streak that is celebrated just now. */
export function useStreakMilestones(
  programId: string,
  behaviors: readonly GLP1AdherenceBehavior[],
): GLP1BehaviorKind | null {
  const [memory, remember] = usePersistedOptionalPayload<Memory>(
    `glp1_adherence_milestones_${programId}`,
    NOTHING_SEEN,
  );
  const [celebrated, setCelebrated] = useState<GLP1BehaviorKind | null>(null);
  const end = useTimeout();
  useEffect(() => {
    const { crossed, hasChanged, next } = findMilestone(behaviors, memory ?? NOTHING_SEEN);
    if (hasChanged) remember(next);
    if (!crossed) return;
    const { kind, milestone } = crossed;
    Toast.show({
      text1: `${milestone}-${GLP1_ADHERENCE_LABELS[kind].singular} streak`,
      text2: 'That steady rhythm is worth celebrating.',
    });
    setCelebrated(kind);
    end.set({ callback: () => setCelebrated(null), delay: CELEBRATION_MS });
  }, [behaviors, end, memory, remember]);
  return celebrated;
}
