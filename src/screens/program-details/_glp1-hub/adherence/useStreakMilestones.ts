import { useEffect, useState } from 'react';

import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import { GLP1_ADHERENCE_LABELS } from '@/data/glp1/glp1AdherenceTexts';
import { Toast } from '@/design-system/toast/Toast';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';
import { useIsOnView } from '@/navigation/core/useIsOnView';

import { findMilestone, type StreakMemory } from './findMilestone';

const CELEBRATION_MS = 1000;
const NOTHING_SEEN: StreakMemory = {};

/** Praises the member for a long streak, once on each phone. Gives the streak that is celebrated just now. */
export function useStreakMilestones(
  programId: string,
  behaviors: readonly GLP1AdherenceBehavior[],
): GLP1BehaviorKind | null {
  const [memory, remember] = usePersistedOptionalPayload<StreakMemory>(
    `glp1_adherence_milestones_${programId}`,
    NOTHING_SEEN,
  );
  const [celebrated, setCelebrated] = useState<GLP1BehaviorKind | null>(null);
  const end = useTimeout();
  // A streak often grows by what is logged in a sheet: the praise waits until that is done.
  const isOnView = useIsOnView();
  useEffect(() => {
    if (!isOnView) return;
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
  }, [behaviors, end, isOnView, memory, remember]);
  return celebrated;
}
