import type { ProgramType } from '@/data/gql/enums';
import {
  type HabitsConfigDraft,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { createMemberStore } from '@/lib/memberStore';

import type { GLP1Answers } from './programFlowContext';

interface UnfinishedProgram {
  glp1Changes?: Partial<GLP1Answers>;
  habits?: HabitsConfigDraft | null;
}

/**
 * What was chosen for a program that could not be started. Its window may have closed before that was known: then the
 * next one begins with it. Her weights are not among it: they were saved before, and may have been changed since.
 */
export const useUnfinishedProgram = createMemberStore<UnfinishedProgram>('unfinishedProgram', () => ({}));

export const forgetUnfinishedProgram = (): void => useUnfinishedProgram.setState({}, true);

/** Changes the habits of the program as the member had changed them before. */
export function takeUpHabitChanges(programType: ProgramType): void {
  const { habits } = useUnfinishedProgram.getState();
  if (habits?.programType !== programType) return;
  const { selectHabit, deselectHabit } = useHabitsConfigDraftStore.getState();
  for (const metric of habits.userEditedMetrics) {
    const target = habits.targets[metric];
    if (target === undefined) deselectHabit(metric);
    else selectHabit(metric, target);
  }
}
