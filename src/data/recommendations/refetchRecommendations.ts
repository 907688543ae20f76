import { queryClient } from '@/data/backend/queryClient';

/** Every key of recommendations begins with it. */
export const RECOMMENDATIONS_QUERY_KEY = ['recommendations'];

export const refetchRecommendations = (): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: RECOMMENDATIONS_QUERY_KEY });
