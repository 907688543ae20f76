import { type ReactElement, useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

import type { CustomTabMode } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';

import { ListEmptyComponent } from './ListEmptyComponent';
import { filterByName } from './filterByName';
import { ListHeaderContent } from './ListHeaderContent';

const LOADING_MESSAGES: Record<CustomTabMode, string> = {
  customFoods: 'Loading custom foods...',
  recipes: 'Loading recipes...',
};

interface ContentRendererProps<T> {
  mode: CustomTabMode;
  items: readonly T[];
  isLoading: boolean;
  /** Whether there are any at all, whatever is searched for. */
  hasItems: boolean;
  keyExtractor: (item: T) => string;
  renderListItem: (item: T) => ReactElement;
}

const springy = LinearTransition.springify().mass(0.5).damping(20).stiffness(90);
/** Rows close the gap that another one leaves. */
const MovingCell = (props: ViewProps) => <Animated.View {...props} layout={springy} />;
const ItemSeparatorComponent = () => <ListItemSeparator style={styles.separator} />;

/** A list of the member's own foods, as far as they match what is searched for. */
export function ContentRenderer<T extends { displayName: string }>({
  mode,
  items,
  isLoading,
  hasItems,
  keyExtractor,
  renderListItem,
}: ContentRendererProps<T>) {
  const query = useLoggingWithMacrosState((state) => state.searchQuery);
  const shown = useMemo(() => filterByName(items, query), [items, query]);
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
        ListEmptyComponent={isLoading ? null : <ListEmptyComponent hasItems={hasItems} mode={mode} />}
        ListHeaderComponent={<ListHeaderContent mode={mode} />}
        renderItem={({ item }) => renderListItem(item)}
      />
      {isLoading && !hasItems && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <LoadingMessageWithIndicator message={LOADING_MESSAGES[mode]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, separator: { marginLeft: 0 } });
