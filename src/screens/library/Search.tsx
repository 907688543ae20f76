/*
 * Turns what is typed into a list of library items. The text passes through a debounce, and the
 * settled query decides between search results and the newest content, which grows page by page as
 * the reader scrolls. Both ways yield slugs that are looked up in the same manner, so the list
 * below need not know which one it shows. Opening an item also calls goBack through onNavigate.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { getFromAllMaps } from '@/content/getFromAllMaps';
import { getNewestContent, getTotalContentCount } from '@/content/newestContent';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useDebounce } from '@/lib/hooks/useDebounce';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { LibraryItemList } from './_components/LibraryItemList';
import { ListHeading } from './_components/ListHeading';
import { combinedSearch } from './_utils/combinedSearch';

const PAGE = 10;
/**
 * Counted after trimming: ' ab ' has two characters and keeps the newest content, while 'egg'
 * starts a search.
 */
const SHORTEST_QUERY = 3;
const PAUSE_MS = 300;

/** Finds articles, lessons, posts and recipes. Before a search it shows what is new. */
export function Search() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const [text, setText] = useState('');
  // Grows by one near the end of the list, but not during a search nor once everything is covered.
  // With 25 items in total it stops at 3, since 3 * 10 is no longer below 25.
  const [pages, setPages] = useState(1);
  // The results, the heading and the event follow this delayed value, while the input shows the
  // text at once.
  const query = useDebounce(text, PAUSE_MS);
  const isSearch = query.trim().length >= SHORTEST_QUERY;
  // Sends one event for each settled query that is long enough, not one for each key pressed.
  useEffect(() => {
    if (isSearch) posthogCapture('library search', { search: query });
  }, [isSearch, query]);
  // Memoised so that keystrokes which have not settled yet do not repeat the search or the
  // lookups.
  const items = useMemo(() => {
    const slugs = isSearch
      ? combinedSearch(query)
      : getNewestContent(0, pages * PAGE).map(({ slug }) => slug);
    // A slug without content gives an empty array, which flatMap drops, so the list has no gaps
    // and keeps its order.
    return slugs.flatMap((slug) => getFromAllMaps(slug) ?? []);
  }, [isSearch, pages, query]);
  return (
    <View style={styles.screen}>
      <SearchInput
        autoFocus
        // The hint is longer than most of what is typed, and would be cut on a small phone.
        maxFontSizeMultiplier={text ? undefined : 1}
        onChangeText={setText}
        placeholder="Search for 'chicken', 'fasting', etc."
        style={styles.input}
        value={text}
      />
      <LibraryItemList
        items={items}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <ScreenNotice
            message="Try another word, or fewer of them."
            title={`Nothing found for “${query.trim()}”`}
          />
        }
        ListHeaderComponent={<ListHeading title={isSearch ? 'SEARCH RESULTS' : 'RECENTLY UPDATED'} />}
        onEndReached={() => !isSearch && pages * PAGE < getTotalContentCount() && setPages(pages + 1)}
        onEndReachedThreshold={0.5}
        onNavigate={goBack}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  input: { marginBottom: 8, marginHorizontal: spacing.m, marginTop: 8 },
}));
