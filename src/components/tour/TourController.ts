import type { StepContext } from '@/components/walkthrough/WalkthroughStepOptions';
import { createMemberStore } from '@/lib/memberStore';

import { type StepConfig, tours, type TourStep } from './tours';

interface TourState {
  /** The tour that was started last. */
  currentTourKey?: string;
  /** The step that was on view last, also after the tour has ended. */
  context?: StepContext;
}

export const useTourStore = createMemberStore<TourState>('tour', () => ({}));

export const setCurrentTourKey = (currentTourKey: string) => useTourStore.setState({ currentTourKey });
export const setController = (context: StepContext) => useTourStore.setState({ context });

/** Where a tour is, and the ways on from there. Steps count from 1; 0 before any tour. */
export interface TourController {
  current: number;
  steps: number;
  currentStep?: TourStep;
  onNext: () => void;
  onPrev: () => void;
  onSkip: () => void;
  goToStep: (step: StepConfig) => void;
}

const doNothing = () => {};
const IDLE: TourController = {
  current: 0,
  steps: 0,
  onNext: doNothing,
  onPrev: doNothing,
  onSkip: doNothing,
  goToStep: doNothing,
};

export const isStep = (one: StepConfig, other: StepConfig): boolean =>
  (one.id !== undefined && one.id === other.id) || (one.zone !== undefined && one.zone === other.zone);

export function getController({ context, currentTourKey }: TourState, tourKey?: string): TourController {
  const steps = tourKey && tourKey === currentTourKey ? tours[tourKey] : undefined;
  if (!steps || !context) return IDLE;
  return {
    ...context,
    currentStep: steps[context.current - 1],
    goToStep(wanted) {
      const index = steps.findIndex((step) => isStep(step, wanted));
      if (index >= 0) context.goToStep(index);
    },
  };
}
