import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { createMemberStore } from '@/lib/memberStore';

import { useMatchCurrentSensorConfiguration } from './useMatchCurrentSensorConfiguration';

const STUDY_SENSOR = { model: 'g7', connection: 'dexcom_oauth' };

/** Whether the member's readings came through the research program, which has ended. */
export function useShouldShowIrbQuickFix(): boolean {
  const isOver = useFeatureFlag('mobile_show_irb_study_sensor_banner_if_still_applicable');
  return useMatchCurrentSensorConfiguration(STUDY_SENSOR) && Boolean(isOver);
}

/** What the member has closed comes back with the next start of the app. */
export const useIrbNoticeStore = createMemberStore('irbNotice', () => ({
  isCalloutDismissed: false,
  isBannerDismissed: false,
}));
