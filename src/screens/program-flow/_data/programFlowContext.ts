import { createContext, use } from 'react';

import type { GLP1Dose } from '@/data/check-ins/glp1MedicationSchedule';
import type { GLP1TreatmentState } from '@/data/glp1/treatmentStates';
import type { ProgramType } from '@/data/gql/enums';
import type { CoachHabitRecommendation, Recommender } from '@/data/programs/CoachHabitRecommendation';

export interface ProgramRun {
  programType: ProgramType;
  coachRecommendations?: readonly CoachHabitRecommendation[];
  recommendedBy?: Recommender;
}

export interface IntakeData {
  /** Pounds. */
  currentWeight?: number;
  idealWeight?: number;
  /** An id of the activity levels. */
  activityLevel?: string;
}

export interface GLP1Answers extends GLP1Dose {
  treatmentState?: GLP1TreatmentState;
  medicationName: string | null;
  /** "yyyy-MM-dd" */
  medicationStartDate: string | null;
  doseAmount: string | null;
}

/** What the steps share in which a member sets up a program. */
interface ProgramFlow {
  /** The program that is being set up. */
  run?: ProgramRun;
  setRun: (run: ProgramRun) => void;
  /** Forgets the program with the habits that were prepared for it. */
  endRun: () => void;
  intakeData: IntakeData;
  updateIntakeData: (answers: IntakeData) => void;
  /** Stores the answers with the member; false when that failed, which the member is told. */
  saveIntakeData: (answers: IntakeData) => Promise<boolean>;
  isSaving: boolean;
  /** Does what the next step needs, one work at a time. The member sees that it takes a while, and hears of a failure. */
  waitFor: (work: () => Promise<void>) => Promise<void>;
  /** What the member has answered about her GLP-1 treatment in this flow. */
  glp1Changes: Partial<GLP1Answers>;
  changeGLP1Answers: (answers: Partial<GLP1Answers>) => void;
}

export const ProgramFlowContext = createContext<ProgramFlow | undefined>(undefined);

export function useProgramFlow(): ProgramFlow {
  const flow = use(ProgramFlowContext);
  if (!flow) throw new Error('useProgramFlow must be used within a ProgramFlowRouterProvider');
  return flow;
}
