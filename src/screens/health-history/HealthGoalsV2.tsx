/*
 * Lets the member choose health goals from a fixed list, plus one in their own words, and saves
 * them. StoredHealthProfile hands over a profile, the answer hook splits its stored goals into
 * picks and free text, and the joined list goes to save on submit.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { QuestionScreen } from '@/components/health-profile/QuestionScreen';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';
import { useSaveProfileAnswers } from '@/components/health-profile/useSaveProfileAnswers';
import { OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import { HealthHistoryOptions } from '@/data/health-profile/healthProfileOptions';

import { OptionGroupWithOther } from './_components/OptionGroupWithOther';
import { useAnswerWithOther } from './_components/useAnswerWithOther';

function Questions({ profile }: { profile: HealthHistoryGoalsProfile }) {
  const { isSaving, save, submitTitle } = useSaveProfileAnswers(
    OnboardingScreenType.HealthGoals,
    'health goals',
  );
  // The option group gets the same ref as the screen, so its text field can be scrolled clear of
  // the keyboard.
  const scrollRef = useRef<ScrollView>(null);
  const goals = useAnswerWithOther(profile.healthGoals, HealthHistoryOptions.HEALTH_GOAL_OPTIONS);
  // With an empty list of values the screen is disabled, so zero goals cannot be submitted.
  return (
    <QuestionScreen
      disabled={isSaving || !goals.values.length}
      headerTitle="Health Goals"
      onSubmit={() => save({ healthGoals: goals.values })}
      scrollRef={scrollRef}
      submitTitle={submitTitle}
      subtitle="Select all that apply."
      title="What are your top health goals?">
      <OptionGroupWithOther {...goals.group} scrollRef={scrollRef} />
    </QuestionScreen>
  );
}

export const HealthGoalsV2 = () => (
  <StoredHealthProfile headerTitle="Health Goals">
    {(profile) => <Questions profile={profile} />}
  </StoredHealthProfile>
);
