/*
 * Asks for the current weight in pounds and saves it as a weight entry with a time. The wheel
 * starts from the latest known weight, and unlike the height and ideal weight questions this one
 * offers no skip.
 */
import { useState } from 'react';

import { useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { OnboardingScreenType } from '@/data/gql/enums';
import { useLatestWeight } from '@/data/weight/useLatestWeight';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { EMPTY_WEIGHT_LBS } from '@/data/weight/weightConstants';
import { Loaded } from '@/design-system/layout/Loaded';

import { WheelQuestion } from './_components/WheelQuestion';

export function WeightV2() {
  const latest = useLatestWeight({ isForEntry: true });
  const [chosen, setChosen] = useState<number>();
  // Falls through on null and undefined alone, so the starting value is used when no weight is
  // recorded.
  const weight = chosen ?? latest.data?.value ?? EMPTY_WEIGHT_LBS;
  // While the latest weight is unknown, the fallback must not be submitted as if the member had
  // chosen it. A failed refetch that still has earlier data doesn't count as unknown.
  const isUnknown = latest.isPending || latest.isLoadingError;
  const { mutateAsync: updateWeight } = useUpdateUserCurrentWeight();
  const { isSaving, submit } = useSubmitAnswer(OnboardingScreenType.Weight, { what: 'current weight' });
  return (
    <WheelQuestion
      disabled={isSaving || isUnknown}
      headerTitle="Weight"
      onSubmit={() => submit(() => updateWeight({ timestamp: Date.now(), value: weight }))}
      question={'How much do you\ncurrently weigh?'}
      type={OnboardingScreenType.Weight}>
      <Loaded failure="Your weight could not be loaded" of={latest}>
        {() => <PoundsPicker onWeightChange={setChosen} weight={weight} />}
      </Loaded>
    </WheelQuestion>
  );
}
