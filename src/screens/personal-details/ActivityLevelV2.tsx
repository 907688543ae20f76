/*
 * Asks for the member's activity level and saves it as part of the demographics. The stored level
 * is shown until the member picks another, and the pick stays in local state until it is submitted
 * through the flow.
 */
import { useState } from 'react';

import { useHealthProfileFlow, useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { ScreenWrapperV2 } from '@/components/onboarding-tasks/ScreenWrapperV2';
import { ActivityLevelQuestion } from '@/components/programs/ActivityLevelQuestion';
import { OnboardingScreenType } from '@/data/gql/enums';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useSetDemographicsMutation } from '@/data/user/useSetDemographicsMutation';

import { useDemographicsProgress } from './_data/useDemographicsProgress';

const TYPE = OnboardingScreenType.ActivityLevel;

export function ActivityLevelV2() {
  const { editMode } = useHealthProfileFlow();
  const stored = useGetDemographicsQuery().data?.activityLevel ?? undefined;
  // Stays undefined until a level is tapped, so a stored level that loads after the first render
  // still shows up as selected, and a later refetch can't replace the member's pick.
  const [chosen, setChosen] = useState<string>();
  const activityLevel = chosen ?? stored;
  const { mutateAsync: setDemographics } = useSetDemographicsMutation();
  const { isSaving, submit } = useSubmitAnswer(TYPE, { what: 'activity level' });
  return (
    <ScreenWrapperV2 headerTitle="Activity Level" progress={useDemographicsProgress(TYPE)}>
      <ActivityLevelQuestion
        buttonId="onboarding.activityLevel.next"
        buttonTitle={editMode ? 'Save' : 'Next'}
        isLoading={isSaving}
        onSelectLevel={setChosen}
        onSubmit={() => submit(() => setDemographics({ activityLevel }))}
        selectedLevel={activityLevel}
      />
    </ScreenWrapperV2>
  );
}
