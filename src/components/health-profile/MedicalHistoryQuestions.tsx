/*
 * Turns three stored lists into comma-separated text, lets the member edit them as local state,
 * and parses them back into lists on submit. Saving and moving on are left to
 * useSaveProfileAnswers. When the route names a section to scroll to, that field is brought into
 * view once it is laid out.
 */
import { useState } from 'react';

import type { OnboardingProgress } from '@/components/onboarding-tasks/ScreenWrapperV2';
import { OnboardingScreenType } from '@/data/gql/enums';
import type { HealthHistoryGoalsProfile } from '@/data/health-profile/HealthHistoryGoalsProfile';
import { parseCommaSeparatedList } from '@/data/health-profile/healthProfileLists';

import { HealthProfileTextListField } from './HealthProfileTextListField';
import { QuestionScreen } from './QuestionScreen';
import { useSaveProfileAnswers } from './useSaveProfileAnswers';
import { useScrollToSection } from './useScrollToSection';

interface MedicalHistoryField {
  title: string;
  helperText: string;
  placeholder: string;
}

/**
 * The caller supplies the subtitle and the texts of each field, while the title, the header title
 * and the order of the fields are fixed here.
 */
interface MedicalHistoryQuestionsProps {
  profile: HealthHistoryGoalsProfile;
  subtitle: string;
  progress?: OnboardingProgress;
  fields: Record<'conditions' | 'medications' | 'supplements', MedicalHistoryField>;
}

/** Three lists in the member's own words. */
export function MedicalHistoryQuestions({ profile, fields, ...header }: MedicalHistoryQuestionsProps) {
  const { isSaving, save, scrollTo, submitTitle } = useSaveProfileAnswers(
    OnboardingScreenType.MedicalHistory,
    'medical history',
  );
  // The keys registered below must match the scrollTo of the route letter for letter:
  // 'medications' scrolls to the second field, and an unknown name scrolls nowhere.
  const { registerSection, scrollRef } = useScrollToSection(scrollTo);
  // Read from the profile on the first render only, so a profile that changes later does not
  // overwrite what is being typed. ['Asthma', 'Gout'] becomes "Asthma, Gout", and an empty list
  // becomes an empty field.
  const [conditions, setConditions] = useState(() => profile.medicalConditions.join(', '));
  const [medications, setMedications] = useState(() => profile.medications.join(', '));
  const [supplements, setSupplements] = useState(() => profile.supplements.join(', '));
  // Each save sends all three lists, including those the member left alone, so the profile must be
  // loaded before this is drawn.
  return (
    <QuestionScreen
      {...header}
      disabled={isSaving}
      headerTitle="Medical History"
      onSubmit={() =>
        save({
          medicalConditions: parseCommaSeparatedList(conditions),
          medications: parseCommaSeparatedList(medications),
          supplements: parseCommaSeparatedList(supplements),
        })
      }
      scrollRef={scrollRef}
      submitTitle={submitTitle}
      title="Tell us about your medical history.">
      <HealthProfileTextListField
        {...fields.conditions}
        onChangeText={setConditions}
        onLayout={registerSection('conditions')}
        scrollRef={scrollRef}
        value={conditions}
      />
      <HealthProfileTextListField
        {...fields.medications}
        onChangeText={setMedications}
        onLayout={registerSection('medications')}
        scrollRef={scrollRef}
        value={medications}
      />
      <HealthProfileTextListField
        {...fields.supplements}
        onChangeText={setSupplements}
        onLayout={registerSection('supplements')}
        scrollRef={scrollRef}
        value={supplements}
      />
    </QuestionScreen>
  );
}
