/*
 * Asks for the ideal weight in pounds and stores it as a goal value within the demographics. The
 * wheel starts from the stored target once the query has loaded, and the member's own turn of it
 * takes over from there.
 */
import { useState } from 'react';

import { useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { OnboardingScreenType, WeightUnit } from '@/data/gql/enums';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';
import { EMPTY_WEIGHT_LBS } from '@/data/weight/weightConstants';
import { Loaded } from '@/design-system/layout/Loaded';

import { WheelQuestion } from './_components/WheelQuestion';

export function IdealWeightV2() {
  const demographics = useGetDemographicsQuery();
  const stored = demographics.data?.goalValues?.targetWeight;
  const [chosen, setChosen] = useState<number>();
  // The member's choice comes first, then the stored target. The inner "||" treats a stored 0 like
  // a missing one, so the wheel starts at EMPTY_WEIGHT_LBS in both cases.
  const targetWeight = chosen ?? (stored || EMPTY_WEIGHT_LBS);
  const { mutateAsync: setDemographics } = useSetDemographicsMutation();
  const { isSaving, submit } = useSubmitAnswer(OnboardingScreenType.IdealWeight, {
    what: 'your ideal weight',
    logged: 'ideal weight',
  });
  // Submitting waits for the query's data. Before that, targetWeight is merely the starting value,
  // and saving it would overwrite a stored target the member has not seen.
  return (
    <WheelQuestion
      canSkip
      disabled={isSaving || demographics.data === undefined}
      headerTitle="Ideal Weight"
      onSubmit={() =>
        submit(() => setDemographics({ goalValues: { targetWeight, targetWeightUnit: WeightUnit.Lb } }))
      }
      question="What is your ideal weight?"
      type={OnboardingScreenType.IdealWeight}>
      <Loaded failure="Your ideal weight could not be loaded" of={demographics}>
        {() => <PoundsPicker onWeightChange={setChosen} weight={targetWeight} />}
      </Loaded>
    </WheelQuestion>
  );
}
