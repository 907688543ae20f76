import { createContext, use } from 'react';

import type { SupportedTargetMetricType } from '@/data/gql/enums';

interface NewHabit {
  /** Absent when a link has opened the flow without naming a habit. */
  newMetricType?: SupportedTargetMetricType;
  target: number;
  setTarget: (target: number) => void;
  /** It has a ring already, so that only its target changes. */
  isHabitLoop: boolean;
  /** The habit loop that makes room. */
  replaced?: SupportedTargetMetricType;
  setReplaced: (metric: SupportedTargetMetricType) => void;
}

export const NewHabitContext = createContext<NewHabit | undefined>(undefined);

export function useNewHabit(): NewHabit {
  const habit = use(NewHabitContext);
  if (!habit) throw new Error('useNewHabit must be used within a NewHabitProvider');
  return habit;
}
