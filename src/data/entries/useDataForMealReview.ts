/*
 * Derives a meal's review flags; a meal under analysis, or without any state, counts as unreviewed
 * too.
 */
import { HealthLogMachineState, HealthLogType } from '@/data/gql/enums';

import type { UiEntry } from './UiEntry';

export const useDataForMealReview = ({ machineState, type }: Partial<UiEntry>) => ({
  hasMacros: type === HealthLogType.FoodWithMacros,
  isUnreviewedLog: machineState !== HealthLogMachineState.Complete,
  isAnalyzing: machineState === HealthLogMachineState.Analyzing,
});
