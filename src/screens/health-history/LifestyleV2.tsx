/*
 * Asks five single-choice questions about lifestyle and saves the answers together. The stored
 * profile seeds a local copy of the answers; a tap replaces that copy, and nothing is sent before
 * submit. The same table of questions drives the completeness check, the option groups and the
 * sections that can be scrolled to.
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
import { HealthHistoryOptions } from '@/data/health-profile/healthProfileOptions';
import {
  answerLifestyle,
  getLifestyleOptionId,
  pickLifestyleAnswers,
} from '@/data/health-profile/lifestyleAnswers';

/**
 * The step is the key for reading and writing an answer and also the name of the section on
 * screen. HealthHistoryReviewScreen passes these same words as scrollTo, so a renamed step must be
 * renamed there as well. The const assertion keeps the steps as literal types instead of plain
 * strings.
 */
const QUESTIONS = [
  {
    step: 'sleep',
    title: 'On average, how many hours of sleep do you get per night?',
    options: HealthHistoryOptions.SLEEP_HOURS_OPTIONS,
  },
  {
    step: 'stress',
    title: 'How would you rate your typical stress levels (1-10)?',
    options: HealthHistoryOptions.STRESS_LEVEL_OPTIONS,
  },
  {
    step: 'exercise',
    title: 'How many days per week do you engage in physical activity?',
    options: HealthHistoryOptions.EXERCISE_DAYS_OPTIONS,
  },
  {
    step: 'alcohol',
    title: 'Do you drink alcohol? If yes, how many drinks per week on average?',
    options: HealthHistoryOptions.ALCOHOL_CONSUMPTION_OPTIONS,
  },
  {
    step: 'tobacco',
    title: 'Do you currently smoke or use tobacco products?',
    options: HealthHistoryOptions.TOBACCO_USE_OPTIONS,
  },
] as const;

function Questions({ profile }: { profile: HealthHistoryGoalsProfile }) {
  const { isSaving, save, scrollTo, submitTitle } = useSaveProfileAnswers(
    OnboardingScreenType.Lifestyle,
    'lifestyle answers',
  );
  // The saving hook supplies the section to scroll to; each View below registers its layout under
  // its step.
  const { registerSection, scrollRef } = useScrollToSection(scrollTo);
  // Read once, on mount: a profile that changes later does not overwrite choices already made
  // here.
  const [answers, setAnswers] = useState(() => pickLifestyleAnswers(profile));
  // Four answers out of five still leave the submit disabled.
  const isComplete = QUESTIONS.every(({ step }) => getLifestyleOptionId(answers, step) !== undefined);
  return (
    <QuestionScreen
      disabled={isSaving || !isComplete}
      headerTitle="Lifestyle"
      onSubmit={() => save(answers)}
      scrollRef={scrollRef}
      submitTitle={submitTitle}
      subtitle="Answer each question so we can personalize your experience."
      title="Tell us about your lifestyle.">
      {QUESTIONS.map(({ step, title, options }) => (
        <View key={step} onLayout={registerSection(step)}>
          <HealthProfileOptionGroup
            onSelect={(id) => setAnswers(answerLifestyle(answers, step, id))}
            options={options}
            selectedIds={[getLifestyleOptionId(answers, step) ?? '']}
            title={title}
          />
        </View>
      ))}
    </QuestionScreen>
  );
}

export const LifestyleV2 = () => (
  <StoredHealthProfile headerTitle="Lifestyle">
    {(profile) => <Questions profile={profile} />}
  </StoredHealthProfile>
);
