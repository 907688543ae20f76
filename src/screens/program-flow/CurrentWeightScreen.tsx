import { ProgramType } from '@/data/gql/enums';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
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
  const latest = useMostRecentWeightData();
  const currentWeight = intakeData.currentWeight ?? latest?.value ?? WEIGHT_DEFAULT_LBS;
  return (
    <CurrentWeightContent
      buttonId="currentWeight.next"
      buttonTitle="Next"
      currentWeight={currentWeight}
      isLoading={isSaving}
      onSkip={NEEDS_WEIGHT.includes(run?.programType) ? undefined : next}
      onSubmit={async () => {
        if (await saveIntakeData({ currentWeight })) next();
      }}
      onWeightChange={(weight) => updateIntakeData({ currentWeight: weight })}
    />
  );
}
