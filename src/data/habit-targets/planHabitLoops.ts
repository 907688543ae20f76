import type { SupportedTargetMetricType } from '@/data/gql/enums';

import { type HabitTarget, hasRing, MOST_HABIT_LOOPS, WITHOUT_RING } from './habitMetrics';
import type { HabitChange } from './habitTargetMutations';

type Metric = SupportedTargetMetricType;

interface HabitChoice {
  /** The habits with a ring as the member saw them at last, in their order. */
  chosen: readonly [Metric, number][];
  /** Those of them that she has added, or given another target. */
  changed: readonly Metric[];
  removed: readonly Metric[];
}

/**
 * Writes what the member has changed, and nothing else: a coach or another phone may have changed the rest since she
 * saw it. Where there are more habits than rings then, one that she has not seen here is followed on without one. What
 * gets a ring goes first, then what loses its own.
 */
export function planHabitLoops(
  before: readonly HabitTarget[],
  { chosen, changed, removed }: HabitChoice,
): HabitChange[] {
  if (!changed.length && !removed.length) return [];
  const targets = new Map(chosen);
  const loops = before.filter(({ priority }) => hasRing(priority)).map(({ metricType }) => metricType);
  const present = loops.filter((metric) => !removed.includes(metric));
  const unseen = present.filter((metric) => !targets.has(metric));
  const byImportance = new Set([
    ...changed,
    ...present.filter((metric) => targets.has(metric)),
    ...unseen,
    ...targets.keys(),
  ]);
  const withRing = [...byImportance].slice(0, MOST_HABIT_LOOPS);
  const find = (metric: Metric) => before.find(({ metricType }) => metricType === metric);
  const targetOf = (metric: Metric) =>
    changed.includes(metric) ? targets.get(metric) : (find(metric)?.targetValue ?? targets.get(metric));
  return [
    ...[...targets.keys(), ...unseen]
      .filter((metric) => withRing.includes(metric))
      .map((metric, index) => ({ metric, target: targetOf(metric), priority: index + 1 }))
      .filter(({ metric, target, priority }) => {
        const habit = find(metric);
        return habit?.targetValue !== target || habit?.priority !== priority;
      }),
    ...loops
      .filter((metric) => !withRing.includes(metric))
      .map((metric) =>
        removed.includes(metric)
          ? { metric }
          : { metric, target: find(metric)?.targetValue, priority: WITHOUT_RING },
      ),
  ];
}
