/*
 * Groups the items that have been viewed into sections by day, latest first, and shows them under
 * sticky headings. Viewing times and slugs come from the library context, and each slug is
 * resolved to its content before it joins a section. The sections depend on the entries being
 * sorted before they are grouped.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';

import { libraryFormatDate } from '@/components/library/libraryFormatDate';
import { LibraryItemCard } from '@/components/library/LibraryItemCard';
import { useLibraryContext } from '@/components/library/useLibraryContext';
import { findContent } from '@/content/findContent';
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import { Loaded } from '@/design-system/layout/Loaded';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { ListHeading } from './_components/ListHeading';

/**
 * One section of the list: `data` is the field where React Native's section list looks for the
 * rows.
 */
interface Day {
  title: string;
  data: LibraryContentItem[];
}

/** What the member has read, day by day. */
export function History() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { libraryData, load, whatNewStories } = useLibraryContext();
  const days = useMemo(() => {
    // A map hands back its values in the order their keys were first added. As the entries arrive
    // latest first, the days come out in that order too, with no second sort.
    const byDay = new Map<string, Day>();
    const read = libraryData
      .filter(({ viewedAt }) => viewedAt)
      .toSorted((one, other) => Number(other.viewedAt) - Number(one.viewedAt));
    for (const { slug, viewedAt } of read) {
      const item = findContent(slug, whatNewStories);
      // Skipping comes before the day is looked up, so a day whose items can't be resolved gets no
      // empty section.
      if (!item) continue;
      // The formatted date is both heading and grouping key, so views with the same text share a
      // section. Items A and B seen today and C yesterday give two sections, [A, B] and [C].
      const title = libraryFormatDate(Number(viewedAt));
      const day = byDay.get(title) ?? { title, data: [] };
      day.data.push(item);
      // Needed for a day's first item, when the section has just been created. For later items it
      // stores the same object again and the order stays as it was.
      byDay.set(title, day);
    }
    return [...byDay.values()];
  }, [libraryData, whatNewStories]);
  return (
    <View style={styles.screen}>
      <Loaded failure="Your history could not be loaded" of={{ ...load, data: days }}>
        {() => (
          <TideraSectionList<LibraryContentItem, Day>
            ItemSeparatorComponent={ListItemSeparator}
            keyExtractor={({ slug }) => slug}
            ListEmptyComponent={
              <ScreenNotice message="Articles you read will appear here." title="No viewing history yet." />
            }
            renderItem={({ item }) => <LibraryItemCard item={item} onNavigate={goBack} showThumbs />}
            renderSectionHeader={({ section }) => (
              <View style={styles.day}>
                <ListHeading title={section.title} />
              </View>
            )}
            sections={days}
            stickySectionHeadersEnabled
          />
        )}
      </Loaded>
    </View>
  );
}

/**
 * Headings stick to the top while rows scroll beneath them, so they need a background of their own
 * to keep the rows from showing through.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  day: { backgroundColor: colors.background.primary },
}));
