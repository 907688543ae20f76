import { ProgramType } from '@/data/gql/enums';
import { WEIGHT_DEFAULT_LBS } from '@/data/weight/weightConstants';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { CurrentWeightContent } from './_components/CurrentWeightContent';
import { useProgramFlow } from './_data/programFlowContext';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

/** Programs whose goal is a weight cannot begin without one. */
const NEEDS_WEIGHT: readonly (ProgramType | undefined)[] = [
  ProgramType.WeightManagement,
  ProgramType.Glp1Program,
];

export function CurrentWeightScreen() {
  useNewScreenHeaderStyle('Current Weight');
  const { run, next } = useProgramFlowRouter();
  const { intakeData, updateIntakeData, saveIntakeData, isSaving } = useProgramFlow();
  return (
    <CurrentWeightContent
      assumed={WEIGHT_DEFAULT_LBS}
      buttonId="currentWeight.next"
      buttonTitle="Next"
      chosen={intakeData.currentWeight}
      isLoading={isSaving}
      onSkip={NEEDS_WEIGHT.includes(run?.programType) ? undefined : next}
      onSubmit={async (currentWeight) => {
        if (await saveIntakeData({ currentWeight })) next();
      }}
      onWeightChange={(currentWeight) => updateIntakeData({ currentWeight })}
    />
  );
}
