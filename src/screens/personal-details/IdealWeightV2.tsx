import { useState } from 'react';

import { useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { OnboardingScreenType, WeightUnit } from '@/data/gql/enums';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';

import { WheelQuestion } from './_components/WheelQuestion';
import { WEIGHT_SHOWN_FIRST } from './_utils/weightShownFirst';

export function IdealWeightV2() {
  const { data: demographics } = useGetDemographicsQuery();
  const stored = demographics?.goalValues?.targetWeight;
  const [chosen, setChosen] = useState<number>();
  const targetWeight = chosen ?? (stored || WEIGHT_SHOWN_FIRST);
  const isUnknown = !chosen && demographics === undefined;
  const { mutateAsync: setDemographics } = useSetDemographicsMutation();
  const { isSaving, submit } = useSubmitAnswer(OnboardingScreenType.IdealWeight, {
    what: 'your ideal weight',
    logged: 'ideal weight',
  });
  return (
    <WheelQuestion
      canSkip
      disabled={isSaving || isUnknown}
      headerTitle="Ideal Weight"
      onSubmit={() =>
        submit(() => setDemographics({ goalValues: { targetWeight, targetWeightUnit: WeightUnit.Lb } }))
      }
      question="What is your ideal weight?"
      type={OnboardingScreenType.IdealWeight}>
      <PoundsPicker onWeightChange={setChosen} weight={targetWeight} />
    </WheelQuestion>
  );
}
