/*
 * Wraps `FlatList` with the app's scroll indicators, card padding, a title and room for the
 * floating tab bar. The remaining props are spread last, so a caller can still replace the
 * indicator settings, and `ref` reaches the `FlatList` among them.
 */
import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { createCardStyles } from '@/design-system/cards/createCardStyles';
import { tideraScrollViewIndicatorProps } from '@/design-system/layout/tideraScrollViewIndicatorProps';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';

import { ListSectionHeader } from './ListSectionHeader';

interface TideraFlatListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  defaultPadding?: boolean;
  /** Ends the list clear of the floating tab bar. */
  floatingTabBarPadding?: boolean;
  /** Heads the list, unless it has a header of its own. */
  title?: string;
}

/**
 * The room for the tab bar comes last in the content style, so it wins over a `paddingBottom` of
 * the caller while the bar has a height. At a height of 0 the caller's own value stands.
 */
export function TideraFlatList<Item>({
  defaultPadding = false,
  floatingTabBarPadding = true,
  contentContainerStyle,
  title,
  ListHeaderComponent,
  ...props
}: TideraFlatListProps<Item>) {
  const { content } = createCardStyles(useTheme());
  const paddingBottom = useFloatingTabBarHeight();
  // An empty title gives no header. Passing null as `ListHeaderComponent` also hides the title,
  // since just undefined falls back to it.
  const titleHeader = title ? <ListSectionHeader defaultPadding title={title} /> : undefined;
  return (
    <FlatList
      contentContainerStyle={[
        defaultPadding && content,
        contentContainerStyle,
        floatingTabBarPadding && paddingBottom > 0 && { paddingBottom },
      ]}
      ListHeaderComponent={ListHeaderComponent === undefined ? titleHeader : ListHeaderComponent}
      {...tideraScrollViewIndicatorProps}
      {...props}
    />
  );
}
