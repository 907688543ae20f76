/*
 * Asks for diets and food allergies and saves both answers together. StoredHealthProfile supplies
 * the stored profile, from which each question gets its starting answer. The answers then live in
 * one useAnswerWithOther per question until the submit button passes their values to save.
 */
import { View } from 'react-native';

import { QuestionScreen } from '@/components/health-profile/QuestionScreen';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';
import { useSaveProfileAnswers } from '@/components/health-profile/useSaveProfileAnswers';
import { useScrollToSection } from '@/components/health-profile/useScrollToSection';
import { OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import { HealthHistoryOptions } from '@/data/health-profile/healthProfileOptions';

import { OptionGroupWithOther } from './_components/OptionGroupWithOther';
import { useAnswerWithOther } from './_components/useAnswerWithOther';

/**
 * A component of its own because its hooks need the profile, which exists only inside the render
 * function of StoredHealthProfile.
 */
function Questions({ profile }: { profile: HealthHistoryGoalsProfile }) {
  const { isSaving, save, scrollTo, submitTitle } = useSaveProfileAnswers(
    OnboardingScreenType.DietNutrition,
    'diet details',
  );
  // Needs scrollTo from the hook above, so the order matters. The names given to registerSection
  // below are the profile's field names, and the one scrollRef is shared by the screen and both
  // option groups.
  const { registerSection, scrollRef } = useScrollToSection(scrollTo);
  // The group part is spread into the option group as props, while values is what gets saved.
  const diets = useAnswerWithOther(profile.dietApproach, HealthHistoryOptions.DIET_APPROACH_OPTIONS);
  const allergies = useAnswerWithOther(profile.foodAllergies, HealthHistoryOptions.FOOD_ALLERGY_OPTIONS);
  return (
    <QuestionScreen
      disabled={isSaving}
      headerTitle="Diet & Nutrition"
      onSubmit={() => save({ dietApproach: diets.values, foodAllergies: allergies.values })}
      scrollRef={scrollRef}
      submitTitle={submitTitle}
      subtitle="Select any that apply, or skip if none do."
      title="Tell us about your diet and nutrition.">
      <View onLayout={registerSection('dietApproach')}>
        <OptionGroupWithOther {...diets.group} scrollRef={scrollRef} title="Do you follow a specific diet?" />
      </View>
      <View onLayout={registerSection('foodAllergies')}>
        <OptionGroupWithOther
          {...allergies.group}
          scrollRef={scrollRef}
          title="Do you have any food allergies or intolerances?"
        />
      </View>
    </QuestionScreen>
  );
}

export const DietNutritionV2 = () => (
  <StoredHealthProfile headerTitle="Diet & Nutrition">
    {(profile) => <Questions profile={profile} />}
  </StoredHealthProfile>
);
