/*
 * Asks for conditions, medications and supplements as free text. This screen supplies the wording
 * and the stored profile; the shared MedicalHistoryQuestions component renders the fields.
 */
import { MedicalHistoryQuestions } from '@/components/health-profile/MedicalHistoryQuestions';
import { StoredHealthProfile } from '@/components/health-profile/StoredHealthProfile';
import { OnboardingScreenType } from '@/data/gql/enums';

import { useDemographicsProgress } from './_data/useDemographicsProgress';

/**
 * Kept outside the component, so the same object is passed on each render.
 */
const FIELDS = {
  conditions: {
    title: 'Conditions',
    helperText: 'List any diagnosed conditions or relevant health history.',
    placeholder: 'Prediabetes, PCOS, hypertension',
  },
  medications: {
    title: 'Medications',
    helperText: 'List any current prescriptions or over-the-counter medications.',
    placeholder: 'Metformin, levothyroxine',
  },
  supplements: {
    title: 'Supplements',
    helperText: 'List any supplements you take regularly.',
    placeholder: 'Magnesium, omega-3, vitamin D',
  },
};

export function MedicalHistoryV2() {
  // Read once here and used twice, because a hook must not be called inside the render function
  // below, which is a callback and not a component.
  const progress = useDemographicsProgress(OnboardingScreenType.MedicalHistory);
  return (
    <StoredHealthProfile headerTitle="Medical History" progress={progress}>
      {(profile) => (
        <MedicalHistoryQuestions
          fields={FIELDS}
          profile={profile}
          progress={progress}
          subtitle="Separate entries with commas. Leave a field blank if nothing applies."
        />
      )}
    </StoredHealthProfile>
  );
}
