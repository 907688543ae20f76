/*
 * Builds two rows for developers, one to report an issue and one for the debug menu.
 */
import { useNavigation } from '@react-navigation/native';

import { rowThatOpens } from './sectionRows';
import { type SearchFilterProps, SettingsSection } from './SettingsSection';

/** Only for those who build the app. */
export function InternalSection({ searchFilter }: SearchFilterProps) {
  const navigation = useNavigation();
  // The issue report is opened from a row, so it starts with null for both screenshot and screen
  // name.
  return (
    <SettingsSection
      rows={[
        rowThatOpens('report-issue', () =>
          navigation.navigate('ShakeReport', { screenshotUri: null, screenName: null }),
        ),
        rowThatOpens('debug-menu', () => navigation.navigate('DebugMenu', { screen: 'DebugMenuHome' })),
      ]}
      searchFilter={searchFilter}
      section="internal"
    />
  );
}
