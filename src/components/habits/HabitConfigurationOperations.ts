import type { SupportedTargetMetricType } from '@/data/gql/enums';
import type { TargetPerMetric } from '@/data/habit-targets/TargetPerMetric';

/** What the editor of a target shows, and how whoever opens it keeps the result. */
export interface HabitConfigurationOperations {
  /** The present target. Without one the habit is new. */
  currentValue?: number;
  /** That of a new habit loop which the member follows already, without a ring. */
  targetWithoutRing?: number;
  recommendation?: number;
  configurations: TargetPerMetric;
  /** Without it, the number of `configurations`. */
  primaryHabitsCount?: number;
  /** Beside three habit loops a new habit can be followed without a ring. */
  allowSecondaryHabits?: boolean;
  /** A new habit never gets a ring. */
  addNewHabitAsSecondary?: boolean;
  recommendedBy?: { name: string; title?: string };
  onSave: (metric: SupportedTargetMetricType, target: number) => unknown;
  onRemove: (metric: SupportedTargetMetricType) => unknown;
  isSaving?: boolean;
}
