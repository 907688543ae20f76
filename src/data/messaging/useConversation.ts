/*
 * Keeps one conversation in the query cache under its id and logs a failed load.
 */
import { useQuery } from '@tanstack/react-query';

import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';

import { CONVERSATION_QUERY_KEY } from './conversationKeys';
import { getConversationQuery } from './conversationQueries';
import { useLogFailure } from './useLogFailure';

/** One conversation with all that was written in it. */
export function useConversation(conversationId: string | null) {
  const query = useQuery({
    queryKey: [CONVERSATION_QUERY_KEY, conversationId],
    // `enabled` holds back null only. An empty id gets this far and is answered with null, without
    // a request, and so is a manual refetch without an id.
    queryFn: () => (conversationId ? getConversationQuery(conversationId) : null),
    staleTime: 30 * SECOND_MS,
    gcTime: 5 * MINUTE_MS,
    enabled: conversationId !== null,
  });
  useLogFailure(query.error, 'Error fetching conversation', { conversationId });
  return query;
}
