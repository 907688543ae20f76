/*
 * Follows the member through the shared cache key. Disabled, it fetches nothing by itself but
 * still returns what the cache holds.
 */
import { useQuery } from '@tanstack/react-query';

import { getMe, ME_QUERY_KEY } from './getMe';

export const useGetMe = (enabled = true) => useQuery({ queryKey: ME_QUERY_KEY, queryFn: getMe, enabled });
