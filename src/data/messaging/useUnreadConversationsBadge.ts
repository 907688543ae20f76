/*
 * Counts unread conversations by loading the list of them, every minute while the member is signed
 * in and the hook is in use. The query has a key of its own, so others can refresh the badge
 * without touching the cached lists.
 */
import { useQuery } from '@tanstack/react-query';

import { useRefetchOnAppReturn } from '@/data/backend/useRefetchOnAppReturn';
import { ConversationFilter } from '@/data/gql/enums';
import { useSession } from '@/data/session/useSession';
import { MINUTE_MS } from '@/lib/dateHelper/units';

import { isWithAssistant } from './Conversation';
import { UNREAD_BADGE_QUERY_KEY } from './conversationKeys';
import { listConversationsQuery } from './conversationQueries';

/** How many conversations hold something unread. The member's badges show those with the care team only. */
export function useUnreadConversationsBadge() {
  const isSignedIn = useSession((session) => session.loggedIn);
  const { data, isLoading, refetch } = useQuery({
    queryKey: [UNREAD_BADGE_QUERY_KEY],
    queryFn: () => listConversationsQuery(ConversationFilter.Unread),
    staleTime: MINUTE_MS,
    gcTime: MINUTE_MS,
    refetchInterval: MINUTE_MS,
    enabled: isSignedIn,
  });
  useRefetchOnAppReturn(refetch, isSignedIn);
  // Counts conversations, not messages: three unread ones, one of them with the assistant, give 3
  // here and 2 for the team. It is zero before the first answer too, which `isLoading` tells
  // apart.
  const unreadCount = data?.length ?? 0;
  return {
    hasUnreadMessages: unreadCount > 0,
    unreadCount,
    teamUnreadCount: data?.filter((conversation) => !isWithAssistant(conversation)).length ?? 0,
    isLoading,
  };
}
