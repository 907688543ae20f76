import { useEffect, useMemo, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import {
  useSuggestedMealsEnabled,
  useUngroupZoneTimelineEnabled,
} from '@/data/display-preferences/timelinePreferences';
import type { Me } from '@/data/user/getMe';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import type { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useCanShowInternalFeatures } from '@/lib/feature-flags/useCanShowInternalFeatures';

import { useManageProfileImage } from '../_data/useManageProfileImage';
import { useSettingsTour } from '../_data/useSettingsTour';
import { useScreenTypeWithHeader } from '../_data/useScreenTypeWithHeader';
import { searchSettings } from '../_utils/searchSettings';
import {
  createSettingsSearchIndex,
  filterSuggestedMealsTimelineSetting,
  filterUngroupZoneTimelineSettings,
  SETTINGS_SECTION,
} from '../_utils/settingsItems';
import { AccountSection } from './AccountSection';
import { AppExperienceSection } from './AppExperienceSection';
import { DataPrivacySection } from './DataPrivacySection';
import { DevicesSection } from './DevicesSection';
import { InternalSection } from './InternalSection';
import { MemberHeader } from './MemberHeader';
import { NotificationsSection } from './NotificationsSection';
import { ProfileCamera } from './ProfileCamera';
import { SearchEmptyState } from './SearchEmptyState';
import { SettingsCards } from './SettingsCards';
import { SettingsSearchBar } from './SettingsSearchBar';

interface SettingsRendererProps {
  me: Me;
  initialSearchQuery?: string;
  /** The tour for which the screen was opened. */
  tourKey?: string;
  scrollViewProps: ReturnType<typeof useTransparentHeader>['scrollViewProps'];
}

function useSearchIndex() {
  const canUngroup = useUngroupZoneTimelineEnabled();
  const canSuggestMeals = useSuggestedMealsEnabled();
  const isInternal = useCanShowInternalFeatures();
  return useMemo(
    () =>
      filterSuggestedMealsTimelineSetting(
        filterUngroupZoneTimelineSettings(createSettingsSearchIndex(), canUngroup),
        canSuggestMeals,
      ).filter(({ section }) => isInternal || section !== SETTINGS_SECTION.internal),
    [canSuggestMeals, canUngroup, isInternal],
  );
}

export function SettingsRenderer({
  me,
  initialSearchQuery,
  scrollViewProps,
  tourKey,
}: SettingsRendererProps) {
  const scrollView = useRef<ScrollView>(null);
  useSettingsTour(scrollView, tourKey);
  const styles = createStyles(useTheme());
  const paddingTop = useHeaderHeightPatched();
  const [query, setQuery] = useState(initialSearchQuery ?? '');
  useEffect(() => {
    if (initialSearchQuery) setQuery(initialSearchQuery);
  }, [initialSearchQuery]);

  const profileImage = useManageProfileImage();
  const { screenType, setScreenType } = useScreenTypeWithHeader();
  const index = useSearchIndex();
  const found = useMemo(() => new Set(searchSettings(query, index).map(({ id }) => id)), [index, query]);
  const searchFilter = query ? found : undefined;

  if (screenType === 'camera')
    return (
      <ProfileCamera
        onClose={() => setScreenType('profile')}
        uploadAndSetProfileImage={profileImage.uploadAndSetProfileImage}
      />
    );
  return (
    <ScrollingScreenContainer
      {...scrollViewProps}
      contentContainerStyle={{ paddingTop }}
      keyboardShouldPersistTaps="handled"
      ref={scrollView}
      testID="Me-screen">
      <View style={styles.top}>
        <MemberHeader me={me} onTakePhoto={() => setScreenType('camera')} profileImage={profileImage} />
        <SettingsSearchBar onChangeText={setQuery} value={query} />
      </View>
      {searchFilter?.size === 0 ? (
        <SearchEmptyState query={query} />
      ) : (
        <>
          <SettingsCards searchFilter={searchFilter} />
          <InternalSection searchFilter={searchFilter} />
          <AccountSection searchFilter={searchFilter} />
          <DataPrivacySection searchFilter={searchFilter} />
          <NotificationsSection searchFilter={searchFilter} />
          <AppExperienceSection searchFilter={searchFilter} />
          <DevicesSection searchFilter={searchFilter} />
        </>
      )}
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  top: { gap: spacing.ml, marginBottom: spacing.l, marginTop: spacing.s },
}));
