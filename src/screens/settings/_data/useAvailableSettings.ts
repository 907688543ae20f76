import { TIDERA_ENV } from '@/constants/environment';
import {
  useSuggestedMealsEnabled,
  useUngroupZoneTimelineEnabled,
} from '@/data/display-preferences/timelinePreferences';
import { useOpenSetupTaskCount } from '@/data/onboarding-tasks/useOpenSetupTaskCount';
import { useCanShowInternalFeatures } from '@/lib/feature-flags/useCanShowInternalFeatures';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { createSettingsSearchIndex, type SettingId, type SettingsSearchItem } from '../_utils/settingsItems';

/** The settings that this member has. The search finds no others, or it would end in an empty screen. */
export function useAvailableSettings(): SettingsSearchItem[] {
  const isInternal = useCanShowInternalFeatures();
  const canUngroup = useUngroupZoneTimelineEnabled();
  const mayChooseTheme = useFeatureFlag('mobile_theme_mode_toggle_20240606') || TIDERA_ENV !== 'prod';
  const isAvailable: Partial<Record<SettingId, boolean>> = {
    'gift-cards': !useFeatureFlag('mobile_hide_gift_cards_20260317'),
    'report-issue': isInternal,
    'debug-menu': isInternal,
    'setup-tasks': typeof useOpenSetupTaskCount() === 'number',
    'dark-theme': Boolean(mayChooseTheme),
    // They do nothing while the timeline always groups.
    'group-related-logs': canUngroup,
    'show-macros': canUngroup,
    'suggested-meals': useSuggestedMealsEnabled(),
  };
  return createSettingsSearchIndex().filter(({ id }) => isAvailable[id] ?? true);
}
