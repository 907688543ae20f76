/*
 * A step of the program flow that asks for the current weight. Changes go into the flow's shared
 * intake data as they are made, and the weight is saved on submit.
 */
import { isWeightProgram } from '@/data/programs/programTypes';
import { WEIGHT_DEFAULT_LBS } from '@/data/weight/weightConstants';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { CurrentWeightContent } from './_components/CurrentWeightContent';
import { useProgramFlow } from './_data/programFlowContext';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

export function CurrentWeightScreen() {
  useNewScreenHeaderStyle('Current Weight');
  // next serves two ways: after a successful save, and directly as the skip action, which saves
  // nothing.
  const { run, next } = useProgramFlowRouter();
  const { intakeData, updateIntakeData, saveIntakeData, isSaving } = useProgramFlow();
  return (
    <CurrentWeightContent
      assumed={WEIGHT_DEFAULT_LBS}
      buttonId="currentWeight.next"
      buttonTitle="Next"
      chosen={intakeData.currentWeight}
      isLoading={isSaving}
      // A program whose goal is a weight cannot begin without one.
      onSkip={isWeightProgram(run?.programType) ? undefined : next}
      onSubmit={async (currentWeight) => {
        // Saves the weight handed over by the content, not the one in intakeData, which may still
        // be unset.
        if (await saveIntakeData({ currentWeight })) next();
      }}
      onWeightChange={(currentWeight) => updateIntakeData({ currentWeight })}
    />
  );
}
