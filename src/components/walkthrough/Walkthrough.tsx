/*
 * Draws the current step of the running tour, which it reads from a shared store, or nothing if
 * there is none. The store's functions go down to the step as its context, so moving on changes
 * the store, and that renders the next step here.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackPress } from '@/navigation/core/useBackPress';

import {
  endWalkthrough,
  goToNextStep,
  goToPreviousStep,
  goToStep,
  mountRunner,
  useWalkthroughRun,
} from './walkthroughRun';
import { WalkthroughStep } from './WalkthroughStep';
import type { WalkthroughOptions } from './WalkthroughStepOptions';

/** Shows the walkthroughs that are started anywhere. It stands once, above all screens. */
export function Walkthrough({ overlayOptions, spotlightOptions, tooltipOptions }: WalkthroughOptions) {
  // The effect compares the options by identity, so objects built anew on each render would mount
  // the runner again each time.
  useEffect(
    () => mountRunner({ overlayOptions, spotlightOptions, tooltipOptions }),
    [overlayOptions, spotlightOptions, tooltipOptions],
  );
  // Returns endWalkthrough as the cleanup, so a running tour ends when this component unmounts.
  useEffect(() => endWalkthrough, []);

  const { scenario, step } = useWalkthroughRun();
  const steps = scenario.length;
  // The store counts steps from 0 and the context from 1: step 0 of three is passed on as 1 of 3.
  const context = useMemo(
    () => ({
      steps,
      current: step + 1,
      onPrev: goToPreviousStep,
      onNext: goToNextStep,
      onSkip: endWalkthrough,
      goToStep,
    }),
    [step, steps],
  );
  // Undefined while the scenario is empty, which turns off both the view and the handling of back
  // presses.
  const current = scenario[step];
  useBackPress(() => {
    endWalkthrough();
    return true;
  }, Boolean(current));
  return (
    current && (
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <WalkthroughStep context={context} step={current} />
      </View>
    )
  );
}
