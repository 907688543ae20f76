/*
 * Keeps the one walkthrough that can be on view and moves it from step to step. A mounted runner
 * supplies the common options, without which nothing starts; startWalkthrough completes the steps
 * with them and stores them. The moves run the hooks of the step left and then of the step reached
 * before they write the new index, so a hook still finds the old index in the store.
 */
import { createMemberStore } from '@/lib/memberStore';

import { compare } from './compare';
import { formatStep } from './formatStep';
import type {
  WalkthroughOptions,
  WalkthroughStepInput,
  WalkthroughStepOptions,
} from './WalkthroughStepOptions';

interface Run {
  /** Empty while no walkthrough is on view. */
  scenario: readonly WalkthroughStepOptions[];
  /** Of the step on view, from 0. */
  step: number;
}
/**
 * Step must go back to 0 as well, since startWalkthrough cuts the list and picks the step to show
 * by it.
 */
const IDLE: Run = { scenario: [], step: 0 };

export const useWalkthroughRun = createMemberStore<Run>('walkthrough', () => IDLE);

/** Of the runner that is mounted. */
let commonOptions: WalkthroughOptions | undefined;

/** Gives the function that ends it. */
export function mountRunner(options: WalkthroughOptions): () => void {
  commonOptions = options;
  return () => {
    // A runner that unmounts after another has mounted must not take away the newer one's options.
    if (commonOptions !== options) return;
    commonOptions = undefined;
  };
}

/** Shows the steps, or, while others are on view, adds them after the one on view. */
export function startWalkthrough({ scenario: added }: { scenario: readonly WalkthroughStepInput[] }): void {
  const options = commonOptions;
  if (!options || added.length === 0) return;
  const { scenario, step } = useWalkthroughRun.getState();
  const merged = [
    ...scenario.slice(0, step + 1),
    ...added.map((input) => formatStep(options, input)),
    ...scenario.slice(step + 1),
  ].filter((one, index, all) => !compare(one, all[index + 1]));
  // Of equal neighbours the later stays. In a new run step is 0, so this is the first step added.
  merged[step]?.onNextIn?.();
  useWalkthroughRun.setState({ scenario: merged });
}

export const endWalkthrough = (): void => useWalkthroughRun.setState(IDLE);

/**
 * Counts from 0 and ignores an index without a step. It runs the onNext hooks even when it leads
 * backwards.
 */
export function goToStep(index: number): void {
  const { scenario, step } = useWalkthroughRun.getState();
  const target = scenario[index];
  if (!target) return;
  scenario[step]?.onNextOut?.();
  target.onNextIn?.();
  useWalkthroughRun.setState({ step: index });
}

export function goToPreviousStep(): void {
  const { scenario, step } = useWalkthroughRun.getState();
  if (step === 0) return;
  scenario[step]?.onPrevOut?.();
  scenario[step - 1]?.onPrevIn?.();
  useWalkthroughRun.setState({ step: step - 1 });
}

export function goToNextStep(): void {
  const { scenario, step } = useWalkthroughRun.getState();
  // Runs before the check for a next step, so the last step hears that it is left too.
  scenario[step]?.onNextOut?.();
  const next = scenario[step + 1];
  if (!next) return endWalkthrough();
  next.onNextIn?.();
  useWalkthroughRun.setState({ step: step + 1 });
}
