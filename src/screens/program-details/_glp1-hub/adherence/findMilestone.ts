import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import { findCrossedGLP1Milestone } from '@/data/glp1/glp1OccurrenceTrack';

const NO_STREAK = 'no-active-streak';

/** What was last seen of each streak. A streak is known by the day on which it began. */
export type StreakMemory = Partial<Record<GLP1BehaviorKind, { identity: string; count: number }>>;

/** Which milestone the member has reached since, and what to remember from now on. */
export function findMilestone(behaviors: readonly GLP1AdherenceBehavior[], memory: StreakMemory) {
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
