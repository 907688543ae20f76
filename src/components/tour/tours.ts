import type { WalkthroughStepInput } from '@/components/walkthrough/WalkthroughStepOptions';

/** The view on which a step shines: by the number that its screen gave it, or by an id. */
export interface StepConfig {
  zone?: number;
  id?: string;
}

export interface TourStep extends StepConfig, Omit<WalkthroughStepInput, 'component'> {
  component: string;
}

/** Names the step, and the view that it is about, after its tour and its zone. */
export const stepsIdAdapter = <T extends StepConfig>(
  step: T,
  tourKey?: string,
): T & { component?: string } => {
  const id = step.id || (step.zone && tourKey ? `${tourKey}-${step.zone}` : undefined);
  return id ? { ...step, id, component: id } : step;
};

export const WHATS_NEW_TOUR = 'whats-new-toggle';

const inTour = (tourKey: string, steps: readonly (StepConfig & Omit<TourStep, 'component'>)[]): TourStep[] =>
  steps.map((step) => ({ component: '', ...stepsIdAdapter(step, tourKey) }));

/** Every tour by its key. */
export const tours: Readonly<Record<string, readonly TourStep[] | undefined>> = {
  [WHATS_NEW_TOUR]: inTour(WHATS_NEW_TOUR, [
    { zone: 1, content: '', overlayOptions: { onPress: ({ onSkip }) => onSkip() } },
  ]),
};
