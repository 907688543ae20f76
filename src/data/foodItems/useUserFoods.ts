import { useSyncExternalStore } from 'react';

import type { UserFoodsCache } from './UserFoodsCache';

/** The member's own foods or recipes, live, and whether they are known. */
export function useUserFoods<Item>(cache: UserFoodsCache<Item>) {
  const { error, value } = useSyncExternalStore(cache.subscribe, cache.getResult);
  return {
    data: value ?? undefined,
    isPending: !value && !error,
    isLoadingError: !value && !!error,
    refetch: () => cache.load(),
  };
}
