/*
 * Asks for diet approaches and food allergies, two lists of option ids that are saved together.
 * StoredHealthProfile hands the stored profile to Questions, which copies both lists into local
 * state and changes them there on each tap. Nothing reaches the stored profile until the button
 * calls save with both lists.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { QuestionScreen } from '@/components/health-profile/QuestionScreen';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';
import { useSaveProfileAnswers } from '@/components/health-profile/useSaveProfileAnswers';
import { useScrollToSection } from '@/components/health-profile/useScrollToSection';
import { HealthProfileOptionGroup } from '@/components/onboarding-tasks/HealthProfileOptionGroup';
import { OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import { toggle } from '@/data/health-profile/healthProfileLists';
import { PersonalDetailsOptions } from '@/data/health-profile/healthProfileOptions';

import { useDemographicsProgress } from './_data/useDemographicsProgress';

const TYPE = OnboardingScreenType.DietNutrition;

/**
 * A component of its own, so that its state starts from a profile that is already there. With the
 * state in DietNutritionV2, the first render would have no profile to copy from.
 */
function Questions({ profile }: { profile: HealthHistoryGoalsProfile }) {
  const { isSaving, save, scrollTo, submitTitle } = useSaveProfileAnswers(TYPE, 'diet details');
  // Each section reports its layout under a name, and scrollTo has to be one of these names,
  // "dietApproach" or "foodAllergies", to match a section.
  const { registerSection, scrollRef } = useScrollToSection(scrollTo);
  // The profile is read for the first render; a later change to it doesn't overwrite what the
  // member has tapped since.
  const [dietApproach, setDietApproach] = useState(profile.dietApproach);
  const [foodAllergies, setFoodAllergies] = useState(profile.foodAllergies);
  // The button is disabled during saving alone: two empty lists are a valid answer, meaning that
  // nothing applies. React skips the update when a setter gets the same array back, so toggle has
  // to return a new list instead of changing the old one.
  return (
    <QuestionScreen
      disabled={isSaving}
      headerTitle="Diet & Nutrition"
      onSubmit={() => save({ dietApproach, foodAllergies })}
      progress={useDemographicsProgress(TYPE)}
      scrollRef={scrollRef}
      submitTitle={submitTitle}
      subtitle="Select any options that fit you. Leave everything unselected if nothing applies."
      title="Tell us about your diet and nutrition preferences.">
      <View onLayout={registerSection('dietApproach')}>
        <HealthProfileOptionGroup
          helperText="Choose any eating patterns you currently follow."
          onSelect={(id) => setDietApproach(toggle(dietApproach, id))}
          options={PersonalDetailsOptions.DIET_APPROACH_OPTIONS}
          selectedIds={dietApproach}
          title="Current diet approach"
        />
      </View>
      <View onLayout={registerSection('foodAllergies')}>
        <HealthProfileOptionGroup
          helperText="Choose any foods you avoid for allergy or intolerance reasons."
          onSelect={(id) => setFoodAllergies(toggle(foodAllergies, id))}
          options={PersonalDetailsOptions.FOOD_ALLERGY_OPTIONS}
          selectedIds={foodAllergies}
          title="Food allergies or intolerances"
        />
      </View>
    </QuestionScreen>
  );
}

export const DietNutritionV2 = () => (
  <StoredHealthProfile headerTitle="Diet & Nutrition" progress={useDemographicsProgress(TYPE)}>
    {(profile) => <Questions profile={profile} />}
  </StoredHealthProfile>
);
