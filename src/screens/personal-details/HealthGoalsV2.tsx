/*
 * Lets the member choose one or more health goals and saves them to the health profile. The stored
 * profile seeds a local list in Questions, taps toggle ids in that list, and the button saves the
 * whole list.
 */
import { useState } from 'react';

import { QuestionScreen } from '@/components/health-profile/QuestionScreen';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';
import { useSaveProfileAnswers } from '@/components/health-profile/useSaveProfileAnswers';
import { HealthProfileOptionGroup } from '@/components/onboarding-tasks/HealthProfileOptionGroup';
import { OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import { toggle } from '@/data/health-profile/healthProfileLists';
import { PersonalDetailsOptions } from '@/data/health-profile/healthProfileOptions';

import { useDemographicsProgress } from './_data/useDemographicsProgress';

/**
 * Names this question both for saving and for the progress, so the two can't drift apart.
 */
const TYPE = OnboardingScreenType.HealthGoals;

function Questions({ profile }: { profile: HealthHistoryGoalsProfile }) {
  const { isSaving, save, submitTitle } = useSaveProfileAnswers(TYPE, 'health goals');
  // A goal in the member's own words is not shown here, and kept.
  const [healthGoals, setHealthGoals] = useState(profile.healthGoals);
  // Unlike the diet question, this one needs an answer: the button stays disabled while the list
  // is empty. The length covers the whole list, including goals that have no option on the screen.
  return (
    <QuestionScreen
      disabled={isSaving || !healthGoals.length}
      headerTitle="Health Goals"
      onSubmit={() => save({ healthGoals })}
      progress={useDemographicsProgress(TYPE)}
      submitTitle={submitTitle}
      subtitle="Select all that apply so we can personalize your plan."
      title="What are your top health goals right now?">
      <HealthProfileOptionGroup
        onSelect={(id) => setHealthGoals(toggle(healthGoals, id))}
        options={PersonalDetailsOptions.HEALTH_GOAL_OPTIONS}
        selectedIds={healthGoals}
      />
    </QuestionScreen>
  );
}

/**
 * Questions is mounted from the render function, with the profile as a prop, because its useState
 * copies the goals on the first render and not again.
 */
export const HealthGoalsV2 = () => (
  <StoredHealthProfile headerTitle="Health Goals" progress={useDemographicsProgress(TYPE)}>
    {(profile) => <Questions profile={profile} />}
  </StoredHealthProfile>
);
