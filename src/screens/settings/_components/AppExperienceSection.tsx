import { useNavigation } from '@react-navigation/native';

import { TIDERA_ENV } from '@/constants/environment';
import {
  useGroupRelatedLogsPreference,
  useShowMacrosOnTimelinePreference,
  useSuggestedMealsEnabled,
  useSuggestedMealsPreference,
  useUngroupZoneTimelineEnabled,
} from '@/data/display-preferences/timelinePreferences';
import { useToggleTheme } from '@/design-system/theme/useToggleTheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { ChartDisplaySetting } from './ChartDisplaySetting';
import { rowThatOpens, rowThatSwitches } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

export function AppExperienceSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  const { currentScheme, toggle } = useToggleTheme();
  const mayChooseTheme = useFeatureFlag('mobile_theme_mode_toggle_20240606') || TIDERA_ENV !== 'prod';
  const canUngroup = useUngroupZoneTimelineEnabled();
  const [groupsLogs, setGroupsLogs] = useGroupRelatedLogsPreference();
  const [showsMacros, setShowsMacros] = useShowMacrosOnTimelinePreference();
  const canSuggestMeals = useSuggestedMealsEnabled();
  const [suggestsMeals, setSuggestsMeals] = useSuggestedMealsPreference();
  return (
    <SettingsSection
      rows={[
        Boolean(mayChooseTheme) && rowThatSwitches('dark-theme', currentScheme === 'dark', toggle),
        ['glucose-chart', (place) => <ChartDisplaySetting {...place} />],
        canUngroup &&
          rowThatSwitches(
            'group-related-logs',
            groupsLogs,
            setGroupsLogs,
            'Show a meal and what belongs to it on one card of the timeline',
          ),
        canUngroup &&
          rowThatSwitches(
            'show-macros',
            showsMacros,
            setShowsMacros,
            'Show the nutrients of a meal on its card',
          ),
        canSuggestMeals &&
          rowThatSwitches(
            'suggested-meals',
            suggestsMeals,
            setSuggestsMeals,
            'Offer what you often eat at this time, to log with one touch',
          ),
        rowThatOpens('heart-rate', () => navigation.navigate('HeartRateSettings')),
      ]}
      searchFilter={searchFilter}
      section="appExperience"
    />
  );
}
