import { useState } from 'react';

import { useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { OnboardingScreenType } from '@/data/gql/enums';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';

import { WheelQuestion } from './_components/WheelQuestion';
import { WEIGHT_SHOWN_FIRST } from './_utils/weightShownFirst';

export function WeightV2() {
  const stored = useMostRecentWeightData()?.value;
  const [chosen, setChosen] = useState<number>();
  const weight = chosen ?? stored ?? WEIGHT_SHOWN_FIRST;
  const { mutateAsync: updateWeight } = useUpdateUserCurrentWeight();
  const { isSaving, submit } = useSubmitAnswer(OnboardingScreenType.Weight, { what: 'current weight' });
  return (
    <WheelQuestion
      disabled={isSaving || !(weight > 0)}
      headerTitle="Weight"
      onSubmit={() => submit(() => updateWeight({ timestamp: Date.now(), value: weight }))}
      question={'How much do you\ncurrently weigh?'}
      type={OnboardingScreenType.Weight}>
      <PoundsPicker onWeightChange={setChosen} weight={weight} />
    </WheelQuestion>
  );
}
