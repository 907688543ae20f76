/*
 * Puts the settings screen together and owns its search text, its profile image state and the
 * switch to the camera. The available settings are narrowed by the query to a set of ids, which is
 * handed to the cards and sections so that each decides what it still shows. While the camera is
 * on, it replaces the whole scrolling screen. The hooks all run before that early return, as React
 * needs them in the same order on each render.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import type { Me } from '@/data/user/getMe';
import { useManageProfileImage } from '@/data/user/useManageProfileImage';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import type { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { useAvailableSettings } from '../_data/useAvailableSettings';
import { useScreenTypeWithHeader } from '../_data/useScreenTypeWithHeader';
import { useSettingsTour } from '../_data/useSettingsTour';
import { searchSettings } from '../_utils/searchSettings';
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

/** All settings, or those that fit what is searched for, below the member's picture and name. */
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
  // Takes over a query that arrives while the screen is already mounted, replacing what was typed.
  // An absent or empty one leaves the text alone, and typing does not run this again.
  useEffect(() => {
    if (initialSearchQuery) setQuery(initialSearchQuery);
  }, [initialSearchQuery]);

  // Lives here and not in the header or camera because those two replace each other. An upload
  // started in the camera thus still has its state when the header comes back.
  const profileImage = useManageProfileImage();
  const { screenType, setScreenType } = useScreenTypeWithHeader();
  const settings = useAvailableSettings();
  // An empty query skips the search and keeps all available settings.
  const found = query ? searchSettings(query, settings) : settings;
  // Built from the found items, so a setting the member does not have stays out of it. A section
  // asks it by id and does not need to know the query.
  const searchFilter = new Set(found.map(({ id }) => id));

  // Leaving out the scrolling screen unmounts the header too, which closes its photo menu without
  // a call for that. The query is kept, as its state belongs to this component.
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
      {found.length === 0 ? (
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
