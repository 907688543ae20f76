/*
 * Shows the debug tools as a searchable list, but only to members who may see internal features.
 * The outer screen sets the header and makes that check; the inner component holds the search
 * text, filters the tools by title on each render and keeps the list clear of keyboard and tab
 * bar.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { ContentCallout } from '@/design-system/cards/ContentCallout';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useCanShowInternalFeatures } from '@/lib/feature-flags/useCanShowInternalFeatures';
import { useIsKeyboardShown } from '@/lib/hooks/useIsKeyboardShown';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';

import { DebugMenuItem } from './_components/DebugMenuItem';
import { useDebugMenuItems } from './_data/useDebugMenuItems';

/** All tools of those who build the app, with a search over them. */
export function DebugMenuScreen() {
  useNewScreenHeaderStyle('Debug Menu');
  // For others this is false, which React renders as nothing. The menu is a component of its own
  // so that its hooks, with all the tools they set up, run only once the check has passed.
  return useCanShowInternalFeatures() && <DebugMenu />;
}

function DebugMenu() {
  const styles = createStyles(useTheme());
  const [search, setSearch] = useState('');
  const items = useDebugMenuItems();
  // Tells KeyboardShift how much of the window the header takes up above it.
  const topOffset = useHeaderHeightPatched();
  const tabBarHeight = useFloatingTabBarHeight();
  // The tab bar floats over the list, so the last tool needs room to scroll clear of it. While the
  // keyboard is shown that room is dropped.
  const paddingBottom = useIsKeyboardShown() ? 0 : tabBarHeight;
  // Titles are lowered too, so "CELEBRATIONS" finds "Clear check-in celebrations". An empty search
  // is part of every title and keeps the whole list. Blanks are not trimmed and have to match as
  // well.
  const wanted = search.toLowerCase();

  return (
    <KeyboardShift topOffset={topOffset}>
      <View style={styles.screen}>
        <SearchInput
          accessibilityLabel="Find a specific debug item"
          autoFocus
          onChangeText={setSearch}
          placeholder="Find a specific debug item"
          style={styles.search}
          value={search}
        />
        <FlatList
          contentContainerStyle={{ paddingBottom }}
          data={items.filter(({ title }) => title.toLowerCase().includes(wanted))}
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ title }) => title}
          ListEmptyComponent={
            <ContentCallout body="No debug items match your search term." style={styles.empty} />
          }
          renderItem={({ item }) => <DebugMenuItem {...item} />}
        />
      </View>
    </KeyboardShift>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  search: { marginHorizontal: spacing.m, marginVertical: spacing.s },
  empty: { margin: spacing.m },
}));
