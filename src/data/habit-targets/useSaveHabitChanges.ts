/*
 * Turns the open draft of habits into one save: it reads the draft, works out what was added,
 * updated and removed, and has changeHabits write the planned loops. A pending program brings its
 * goal along as a further step. The whole runs inside the draft store's saveWith, and an error
 * reaches the caller.
 */
import { useCallback } from 'react';

import { writeOrFind } from '@/data/backend/writeOrFind';
import { useSetGoalMutation } from '@/data/goals/useSetGoalMutation';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { programTypeToApiGoal } from '@/data/programs/programTypes';
import { getActiveProgramQuery } from '@/data/programs/useActiveProgram';
import { logger } from '@/lib/instrumentation/logger';

import { changeHabits } from './changeHabits';
import {
  type HabitChangeSummary,
  selectChangeSummary,
  selectIsEditing,
  selectPendingProgramType,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from './habits-config-draft/store';
import { planHabitLoops } from './planHabitLoops';

interface SaveResult {
  /** False when no change was open, or it is being saved already. */
  applied: boolean;
  /**
   * What was saved, or empty lists when nothing was applied.
   */
  diff: HabitChangeSummary;
}

const NO_CHANGE: HabitChangeSummary = { habitsToRemove: [], habitsToAdd: [], habitsToUpdate: [] };

/**
 * Saves the open change of habits and closes it. When that fails the member has the habits of before, and the change
 * stays open, to be saved again.
 */
export function useSaveHabitChanges() {
  const { mutateAsync: setGoal } = useSetGoalMutation();

  const saveHabitChanges = useCallback(
    async ({ programTargetValue }: { programTargetValue?: number } = {}): Promise<SaveResult> => {
      // Read at the time of the call and not while rendering, so the newest draft is saved even if
      // the screen is gone.
      const state = useHabitsConfigDraftStore.getState();
      const diff = selectChangeSummary(state);
      // The check for a running save keeps a second tap from writing the same change twice.
      if (!selectIsEditing(state) || !diff || state.isSaving) {
        logger.warn('[useSaveHabitChanges] no editing session to save');
        return { applied: false, diff: NO_CHANGE };
      }
      const programType = selectPendingProgramType(state);
      const habits = Object.entries(selectSelectedHabits(state)) as [SupportedTargetMetricType, number][];
      logger.info('[useSaveHabitChanges] saving habits', {
        programType,
        ...diff,
        finalHabits: habits.map(([metric]) => metric),
      });

      const setProgramGoal = async () => {
        // Without a pending program there is no goal to set, and programTargetValue goes unused.
        if (!programType) return;
        // Chosen once more, a program would begin anew.
        const active = await getActiveProgramQuery();
        // Asked from the backend just before, as the phone may not know the active program. With
        // none active the types differ and the goal is set.
        if (programType === active?.type) return;
        const apiGoalType = programTypeToApiGoal(programType);
        logger.info('[useSaveHabitChanges] setGoal', {
          from: active?.type,
          to: programType,
          apiGoalType,
        });
        // The second function reads whether the program is active by now, which tells if the write
        // has taken hold.
        await writeOrFind(
          () => setGoal({ type: apiGoalType ?? undefined, targetValue: programTargetValue }),
          async () => (await getActiveProgramQuery())?.type === programType,
        );
      };
      const choice = {
        chosen: habits,
        // A program asks for each of its habits.
        changed: programType
          ? habits.map(([metric]) => metric)
          : [...diff.habitsToAdd, ...diff.habitsToUpdate].map(({ metric }) => metric),
        removed: diff.habitsToRemove,
      };
      const andThen = programType ? setProgramGoal : undefined;
      // The plan is made from the habits that changeHabits passes in, not from a list read here. A
      // failure rejects at this line, so applied is true only after a save that went through.
      await state.saveWith(() => changeHabits((before) => planHabitLoops(before, choice), andThen));
      return { applied: true, diff };
    },
    [setGoal],
  );
  return { saveHabitChanges };
}
