/*
 * Shows the newest library content in a list that grows as the reader nears its end. State holds
 * only the number of pages, from which the whole list is read anew.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { getFromAllMaps } from '@/content/getFromAllMaps';
import { getNewestContent, getTotalContentCount } from '@/content/newestContent';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { Breadcrumb } from './_components/Breadcrumb';
import { LibraryHeader } from './_components/LibraryHeader';
import { LibraryItemList } from './_components/LibraryItemList';

/**
 * With 25 entries in total the list asks for 10, 20 and then 30. It stops there, because 30 is no
 * longer below 25.
 */
const PAGE = 10;

/** All posts and stories, the newest first. */
export function AllLatest() {
  const styles = createStyles(useTheme());
  const [pages, setPages] = useState(1);
  // The range starts at 0 every time, so earlier items stay in the list. Slugs without an entry in
  // the maps are dropped by `flatMap`.
  const items = useMemo(
    () => getNewestContent(0, pages * PAGE).flatMap(({ slug }) => getFromAllMaps(slug) ?? []),
    [pages],
  );
  return (
    <View style={styles.screen}>
      <LibraryHeader showBackButton title="Latest" />
      <Breadcrumb />
      <LibraryItemList
        items={items}
        onEndReached={() => pages * PAGE < getTotalContentCount() && setPages(pages + 1)}
        onEndReachedThreshold={0.5}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
