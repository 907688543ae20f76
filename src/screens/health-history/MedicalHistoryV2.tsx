/*
 * Asks about conditions, medications and supplements, with the wording kept here and the form
 * itself in MedicalHistoryQuestions.
 */
import { MedicalHistoryQuestions } from '@/components/health-profile/MedicalHistoryQuestions';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';

const helperText = 'Separate entries with commas.';
/**
 * The keys are also the scrollTo names that HealthHistoryReviewScreen passes for its three medical
 * rows, so both places have to change together.
 */
const FIELDS = {
  conditions: {
    title: 'Do you have any medical conditions?',
    helperText,
    placeholder: 'e.g., Type 2 Diabetes, Hypertension',
  },
  medications: {
    title: 'What medications are you currently taking?',
    helperText,
    placeholder: 'e.g., Metformin 500mg',
  },
  supplements: {
    title: 'What supplements do you take regularly?',
    helperText,
    placeholder: 'e.g., Vitamin D, Omega-3',
  },
};

export const MedicalHistoryV2 = () => (
  <StoredHealthProfile headerTitle="Medical History">
    {(profile) => (
      <MedicalHistoryQuestions
        fields={FIELDS}
        profile={profile}
        subtitle="Leave a field blank if nothing applies."
      />
    )}
  </StoredHealthProfile>
);
