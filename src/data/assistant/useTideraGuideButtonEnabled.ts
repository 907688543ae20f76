import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Whether this member has the assistant at all. */
export const useTideraGuideButtonEnabled = (): boolean =>
  Boolean(useFeatureFlag('mobile_tidera_guide_button_enabled_release_20251201'));
