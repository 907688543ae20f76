import { HealthLogMachineState } from '@/data/gql/enums';

interface MealOnTimeline {
  ungroupZoneTimelineEnabled: boolean;
  showMacrosPreference: boolean;
  machineState: string;
  isWithinZoneCard: boolean;
}

/** Whether a meal's card has a row with its nutrients. The card of a zone shows them for all its meals together. */
export function getMealMacroPresentation({
  ungroupZoneTimelineEnabled,
  showMacrosPreference,
  machineState,
  isWithinZoneCard,
}: MealOnTimeline): 'none' | 'macro-row' {
  // Whoever is asked whether the AI was right must see what it found.
  if (ungroupZoneTimelineEnabled && machineState === HealthLogMachineState.Unreviewed) return 'macro-row';
  if (isWithinZoneCard || machineState !== HealthLogMachineState.Complete) return 'none';
  return !ungroupZoneTimelineEnabled || showMacrosPreference ? 'macro-row' : 'none';
}
