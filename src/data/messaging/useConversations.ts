/*
 * Lists conversations by filter, search text and who began them, with a cache entry for each
 * combination. While in use the list is asked for anew every minute, and its refetch is also
 * handed to the hook for the app's return.
 */
import { useQuery } from '@tanstack/react-query';

import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import { ConversationFilter } from '@/data/gql/enums';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import type { Conversation } from './Conversation';
import { CONVERSATIONS_QUERY_KEY } from './conversationKeys';
import { listConversationsQuery } from './conversationQueries';
import { useLogFailure } from './useLogFailure';

/**
 * One shared array, so `data` keeps its identity between renders while nothing is loaded. A new
 * `[]` each time would rerun effects that depend on it.
 */
const NONE: Conversation[] = [];

/** The member's conversations; an empty list until they are loaded. */
export function useConversations(
  filter: ConversationFilter = ConversationFilter.All,
  searchText?: string,
  { initiatedByMember }: { initiatedByMember?: boolean } = {},
) {
  // Blanks alone count as no search: '  ' becomes undefined and shares the cache entry of a call
  // without text.
  const search = searchText?.trim() || undefined;
  const query = useQuery({
    queryKey: [CONVERSATIONS_QUERY_KEY, filter, search ?? '', initiatedByMember ?? 'all'],
    queryFn: () => listConversationsQuery(filter, search, initiatedByMember),
    staleTime: MINUTE_MS,
    gcTime: 5 * MINUTE_MS,
    refetchInterval: MINUTE_MS,
  });
  useRefetchOnAppReturn(query.refetch);
  useLogFailure(query.error, 'Error fetching conversations');
  return { ...query, data: query.data ?? NONE };
}
