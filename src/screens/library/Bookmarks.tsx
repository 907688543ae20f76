/*
 * Lists the bookmarked items from the library context, resolved from their slugs. Loading and
 * failure are shown only inside the empty state, so bookmarks that are already known stay on view
 * whatever the load is doing. Opening an item also hands `goBack` to the list.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { useLibraryContext } from '@/components/library/useLibraryContext';
import { findContent } from '@/content/findContent';
import { Loaded } from '@/design-system/layout/Loaded';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { LibraryItemList } from './_components/LibraryItemList';
import { ListHeading } from './_components/ListHeading';

/** What the member has kept, the latest first. */
export function Bookmarks() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { libraryData, load, whatNewStories } = useLibraryContext();
  // Entries without a bookmark time are dropped before sorting. The subtraction puts the larger
  // time first: 300 comes before 200. Slugs that `findContent` can't resolve then fall out through
  // `flatMap`, so the heading and the empty state go by what can really be shown.
  const items = libraryData
    .filter(({ bookmarkedAt }) => bookmarkedAt)
    .toSorted((one, other) => Number(other.bookmarkedAt) - Number(one.bookmarkedAt))
    .flatMap(({ slug }) => findContent(slug, whatNewStories) ?? []);
  return (
    <View style={styles.screen}>
      <LibraryItemList
        items={items}
        ListEmptyComponent={
          <Loaded failure="Your bookmarks could not be loaded" of={{ ...load, data: items }}>
            {() => (
              <ScreenNotice
                message="Tap the bookmark icon on any article to save it here."
                title="No bookmarks yet."
              />
            )}
          </Loaded>
        }
        ListHeaderComponent={items.length ? <ListHeading title="BOOKMARKED ARTICLES" /> : null}
        onNavigate={goBack}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
