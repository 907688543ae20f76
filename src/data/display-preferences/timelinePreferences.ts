import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

/** Whether the timeline may show logs outside the card of their zone. */
export const useUngroupZoneTimelineEnabled = (): boolean =>
  useFeatureFlag('mobile_ungroup_zone_timeline_release_20260718') === true;

/** The member's wish to see related logs in one card even so. */
export const useGroupRelatedLogsPreference = () => usePersistedBoolean('groupRelatedLogs');

/** The member's wish to see the nutrients of a meal on its own card. */
export const useShowMacrosOnTimelinePreference = () => usePersistedBoolean('showMacrosOnTimeline');

export const shouldGroupRelatedLogs = (isUngroupingEnabled: boolean, isGroupingPreferred: boolean): boolean =>
  !isUngroupingEnabled || isGroupingPreferred;
