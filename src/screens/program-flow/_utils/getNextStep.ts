import type { ProgramType } from '@/data/gql/enums';
import { GLP1_PROGRAM_TYPE, isExploreProgram } from '@/data/programs/programTypes';
import type { ProgramFlowRoutes } from '@/navigation/core/routes';

/** What decides on the steps between the choice of a program and its start. */
export interface FlowFacts {
  programType: ProgramType;
  isGLP1ProgramEnabled: boolean;
  /** The member takes, or has taken, the medication. */
  takesGLP1Medication: boolean;
  hasWeeklyDose: boolean;
  hasRecentWeight: boolean;
  needsIdealWeight: boolean;
  hasIdealWeight: boolean;
  hasActivityLevel: boolean;
  /** Habit loops that the new program would end. */
  hasExistingHabitsToKeep: boolean;
}

interface Step {
  route: keyof ProgramFlowRoutes;
  isNeeded: (facts: FlowFacts) => boolean;
}

const isGLP1 = ({ programType, isGLP1ProgramEnabled }: FlowFacts) =>
  isGLP1ProgramEnabled && programType === GLP1_PROGRAM_TYPE;
const isExplore = ({ programType }: FlowFacts) => isExploreProgram(programType);
const always = () => true;

const STEPS = [
  { route: 'ProgramSelection', isNeeded: always },
  { route: 'ProgramPreview', isNeeded: (facts) => !isExplore(facts) },
  { route: 'GLP1TreatmentState', isNeeded: isGLP1 },
  { route: 'GLP1MedicationDetails', isNeeded: (facts) => isGLP1(facts) && facts.takesGLP1Medication },
  {
    route: 'GLP1DoseDayTime',
    isNeeded: (facts) => isGLP1(facts) && facts.takesGLP1Medication && facts.hasWeeklyDose,
  },
  { route: 'CurrentWeight', isNeeded: ({ hasRecentWeight }) => !hasRecentWeight },
  {
    route: 'IdealWeight',
    isNeeded: ({ needsIdealWeight, hasIdealWeight }) => needsIdealWeight && !hasIdealWeight,
  },
  { route: 'ActivityLevel', isNeeded: ({ hasActivityLevel }) => !hasActivityLevel },
  { route: 'ProgramChangeHabitSelection', isNeeded: isExplore },
  { route: 'SelectSecondaryHabits', isNeeded: ({ hasExistingHabitsToKeep }) => hasExistingHabitsToKeep },
  { route: 'ProgramReview', isNeeded: always },
] as const satisfies readonly Step[];

export type ProgramFlowStep = (typeof STEPS)[number]['route'];

/**
 * The screen that comes after the one on view, none after the last. It is worked out anew at each step, as the
 * answers decide on it; a step that has just been answered is no longer needed, but keeps its place.
 */
export function getNextStep(facts: FlowFacts, current: string): ProgramFlowStep | undefined {
  const place = STEPS.findIndex(({ route }) => route === current);
  return STEPS.slice(place + 1).find(({ isNeeded }) => isNeeded(facts))?.route;
}
