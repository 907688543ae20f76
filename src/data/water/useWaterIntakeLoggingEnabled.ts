import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Whether members may log water, and take it up as a habit. */
export const useWaterIntakeLoggingEnabled = (): boolean =>
  Boolean(useFeatureFlag('mobile_water_intake_logging_release_20260715'));
