/*
 * Lists the member's custom foods or recipes, filtered by the search query in the logging store.
 * The caller brings the items, their loading state and the way to draw a row; the header, the
 * empty state and the movement of rows are added here. While nothing is known yet a loading
 * message lies over the list, and a failed load is told in place of the rows.
 */
import { type ReactElement, useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

import type { CustomTabMode } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { Loaded, type Loading } from '@/design-system/layout/Loaded';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';

import { filterByName } from './filterByName';
import { ListEmptyComponent } from './ListEmptyComponent';
import { ListHeaderContent } from './ListHeaderContent';

/**
 * Keyed by the whole mode type, so a new mode does not compile without its texts.
 */
const TEXTS: Record<CustomTabMode, { loading: string; failure: string }> = {
  customFoods: {
    loading: 'Loading custom foods...',
    failure: 'Your custom foods could not be loaded',
  },
  recipes: { loading: 'Loading recipes...', failure: 'Your recipes could not be loaded' },
};

interface ContentRendererProps<T> {
  mode: CustomTabMode;
  items: readonly T[];
  /** Whether the items are known. */
  loading: Loading<unknown>;
  /** Whether there are any at all, whatever is searched for. */
  hasItems: boolean;
  /**
   * Must be stable for an item: cells are matched by it, and one that changed would be mounted
   * anew instead of moving.
   */
  keyExtractor: (item: T) => string;
  renderListItem: (item: T) => ReactElement;
}

/**
 * Made once, outside the component, like the cell and the separator below. A component created
 * during render would be a new type to React each time and remount its cells, which would lose
 * their movement.
 */
const springy = LinearTransition.springify().mass(0.5).damping(20).stiffness(90);
/** Rows close the gap that another one leaves. */
const MovingCell = (props: ViewProps) => <Animated.View {...props} layout={springy} />;
const ItemSeparatorComponent = () => <ListItemSeparator style={styles.separator} />;

/** A list of the member's own foods, as far as they match what is searched for. */
export function ContentRenderer<T extends { displayName: string }>({
  mode,
  items,
  loading,
  hasItems,
  keyExtractor,
  renderListItem,
}: ContentRendererProps<T>) {
  // The rows follow the stored query, not the text in the field, so they change when the store
  // does.
  const query = useLoggingWithMacrosState((state) => state.searchQuery);
  // Filtering runs again only when the items or the query change.
  const shown = useMemo(() => filterByName(items, query), [items, query]);
  // `hasItems` looks past the search: with foods but no match the empty component can tell that
  // from having none, and the loading message stays away. The list's own wait is null because that
  // message stands over it, and it takes no touches, so the header stays usable.
  return (
    <View style={styles.fill}>
      <TideraFlatList
        CellRendererComponent={MovingCell}
        data={shown}
        floatingTabBarPadding={false}
        ItemSeparatorComponent={ItemSeparatorComponent}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        keyExtractor={keyExtractor}
        ListEmptyComponent={
          <Loaded failure={TEXTS[mode].failure} of={loading} wait={null}>
            {() => <ListEmptyComponent hasItems={hasItems} mode={mode} />}
          </Loaded>
        }
        ListHeaderComponent={<ListHeaderContent mode={mode} />}
        renderItem={({ item }) => renderListItem(item)}
      />
      {loading.isPending && !hasItems && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <LoadingMessageWithIndicator message={TEXTS[mode].loading} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, separator: { marginLeft: 0 } });
