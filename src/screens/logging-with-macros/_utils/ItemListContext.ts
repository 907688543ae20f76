import { createContext, use } from 'react';

import type { ItemList } from '@/data/logging-with-macros/LoggingWithMacrosState';

/** Where foods go that are found, opened or changed below: the form of a recipe has a list of its own. */
export const ItemListContext = createContext<ItemList>('logFoodItems');

export const useItemList = (): ItemList => use(ItemListContext);
