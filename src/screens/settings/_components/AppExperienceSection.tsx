/*
 * Gathers the settings that change how the app looks and what the timeline shows. Each switch
 * reads its value from a hook and passes the change back to the same hook, so this section holds
 * no state itself. SettingsSection receives the rows together with the search filter.
 */
import { useNavigation } from '@react-navigation/native';

import {
  useGroupRelatedLogsPreference,
  useShowMacrosOnTimelinePreference,
  useSuggestedMealsPreference,
} from '@/data/display-preferences/timelinePreferences';
import { useToggleTheme } from '@/design-system/theme/useToggleTheme';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { ChartDisplaySetting } from './ChartDisplaySetting';
import { rowThatOpens, rowThatSwitches } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

export function AppExperienceSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation<ScreenNavigation>();
  // The switch is on just when the current scheme is 'dark', and pressing it calls toggle.
  const { currentScheme, toggle } = useToggleTheme();
  const [groupsLogs, setGroupsLogs] = useGroupRelatedLogsPreference();
  const [showsMacros, setShowsMacros] = useShowMacrosOnTimelinePreference();
  const [suggestsMeals, setSuggestsMeals] = useSuggestedMealsPreference();
  // The glucose chart has three choices and so cannot be a switch row. It is given as a pair of id
  // and render function, and the place it receives carries the separator setting for its position.
  return (
    <SettingsSection
      rows={[
        rowThatSwitches('dark-theme', currentScheme === 'dark', toggle),
        ['glucose-chart', (place) => <ChartDisplaySetting {...place} />],
        rowThatSwitches(
          'group-related-logs',
          groupsLogs,
          setGroupsLogs,
          'Show a meal and what belongs to it on one card of the timeline',
        ),
        rowThatSwitches(
          'show-macros',
          showsMacros,
          setShowsMacros,
          'Show the nutrients of a meal on its card',
        ),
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
