import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Whether the member sees challenges on Today and in their program. */
export const useChallengeExperienceEnabled = (): boolean =>
  !!useFeatureFlag('mobile_cohort_in_app_experience_release_20260128');
