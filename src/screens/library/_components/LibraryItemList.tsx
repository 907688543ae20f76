/*
 * Wraps TideraFlatList for library content, with a card for each item and a separator between
 * them.
 */
import type { ComponentProps } from 'react';

import { LibraryItemCard } from '@/components/library/LibraryItemCard';
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';

/**
 * The caller's props are spread last and would win over those set here, so data and renderItem are
 * ruled out by type. The slug is the key and must be unique within items.
 */
interface LibraryItemListProps extends Omit<
  ComponentProps<typeof TideraFlatList<LibraryContentItem>>,
  'data' | 'renderItem'
> {
  items: readonly LibraryContentItem[];
  onNavigate?: () => void;
}

/** A long list of content. */
export const LibraryItemList = ({ items, onNavigate, ...props }: LibraryItemListProps) => (
  <TideraFlatList
    data={items}
    ItemSeparatorComponent={ListItemSeparator}
    keyExtractor={({ slug }) => slug}
    renderItem={({ item }) => <LibraryItemCard item={item} onNavigate={onNavigate} />}
    {...props}
  />
);
