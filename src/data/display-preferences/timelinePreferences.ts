import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

/** Whether the timeline may show logs outside the card of their zone. */
export const useUngroupZoneTimelineEnabled = (): boolean =>
  useFeatureFlag('mobile_ungroup_zone_timeline_release_20260718') === true;

/** The member's wish to see related logs in one card even so. */
export const useGroupRelatedLogsPreference = () => usePersistedBoolean('groupRelatedLogs');

/** The member's wish to see the nutrients of a meal on its own card. */
export const useShowMacrosOnTimelinePreference = () => usePersistedBoolean('showMacrosOnTimeline');

/** Whether the timeline may suggest meals. */
export const useSuggestedMealsEnabled = (): boolean =>
  useFeatureFlag('mobile_suggested_meals_timeline_release_20260722') === true;

/** The member's wish to see meals suggested on the timeline. */
export const useSuggestedMealsPreference = () => usePersistedBoolean('suggestedMealsOnTimeline');

export const shouldGroupRelatedLogs = (isUngroupingEnabled: boolean, isGroupingPreferred: boolean): boolean =>
  !isUngroupingEnabled || isGroupingPreferred;
