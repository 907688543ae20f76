import { isMonday } from 'date-fns/isMonday';
import { isSameDay } from 'date-fns/isSameDay';

import type { GLP1DoseFrequency } from './GLP1ProgramProfile';

export type GLP1DoseFlowStep = 'dose' | 'sideEffects' | 'weight' | 'recap';

/** Which steps follow the question for the dose. */
interface GLP1DoseFlowShape {
  showFullFlow: boolean;
  includeSideEffects: boolean;
}

export function getDoseFlowSteps({
  showFullFlow,
  includeSideEffects,
}: GLP1DoseFlowShape): GLP1DoseFlowStep[] {
  if (!showFullFlow) return ['dose'];
  return includeSideEffects ? ['dose', 'sideEffects', 'weight', 'recap'] : ['dose', 'weight', 'recap'];
}

/** A daily dose is looked back on once a week. */
export const isDailyReviewDay = (date: Date | number): boolean => isMonday(date);

export const shouldShowFullDoseFlow = (frequency: GLP1DoseFrequency | null, date: Date | number): boolean =>
  frequency === 'weekly' || (frequency === 'daily' && isDailyReviewDay(date));

interface StepChange {
  previousSteps: readonly GLP1DoseFlowStep[];
  nextSteps: readonly GLP1DoseFlowStep[];
  currentStepIndex: number;
  /** The member has answered for the dose while the steps were still being settled. */
  shouldAdvanceFromPending: boolean;
}

/** Where the member is once the steps have changed under her. A question that has come up is not passed over. */
export function resolveDoseFlowStepIndex({
  previousSteps,
  nextSteps,
  currentStepIndex,
  shouldAdvanceFromPending,
}: StepChange): number {
  const last = nextSteps.length - 1;
  const current = previousSteps[currentStepIndex];
  const isOwedAStep = shouldAdvanceFromPending && currentStepIndex === 0;
  if (!previousSteps.includes('sideEffects') && nextSteps.includes('sideEffects')) {
    if (isOwedAStep || current === 'weight') return nextSteps.indexOf('sideEffects');
    if (current === 'recap') return Math.min(nextSteps.indexOf('recap'), last);
  }
  return Math.min(isOwedAStep ? 1 : currentStepIndex, last);
}

interface DoseMoment {
  responseTimestamp?: number | null;
  occurrenceTimestamp: number;
  now?: number;
}

/** A dose of an earlier day counts for the moment at which it was due. */
export function getDoseResponseTimestamp({
  responseTimestamp,
  occurrenceTimestamp,
  now = Date.now(),
}: DoseMoment): number {
  return responseTimestamp ?? (isSameDay(now, occurrenceTimestamp) ? now : occurrenceTimestamp);
}

/** Flows that can be tried out, whatever the member's schedule. */
export const DOSE_FLOW_DEV_SCENARIOS = [
  { id: 'live', label: 'Live', shape: null },
  { id: 'full_feeling', label: 'Full + feeling', shape: { showFullFlow: true, includeSideEffects: true } },
  {
    id: 'full_first_dose',
    label: 'Full, first dose',
    shape: { showFullFlow: true, includeSideEffects: false },
  },
  { id: 'dose_only', label: 'Dose only', shape: { showFullFlow: false, includeSideEffects: false } },
] as const;
export type DoseFlowDevScenario = (typeof DOSE_FLOW_DEV_SCENARIOS)[number]['id'];

export const getDoseFlowDevOverride = (scenario: string): GLP1DoseFlowShape | null =>
  DOSE_FLOW_DEV_SCENARIOS.find(({ id }) => id === scenario)?.shape ?? null;
