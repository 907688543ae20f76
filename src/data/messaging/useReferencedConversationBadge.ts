import { useEffect, useRef } from 'react';

import { useAssistantContext } from '@/data/assistant/useAssistantStore';
import { queryClient } from '@/data/backend/queryClient';

import { UNREAD_BADGE_QUERY_KEY } from './conversationKeys';
import { useConversationByReference } from './useConversationByReference';

/** Counts a new message about what the screen shows at once, not at the next look for new ones. */
export function useReferencedConversationBadge(): void {
  const { referenceType = null, referenceId = null } = useAssistantContext() ?? {};
  const { data } = useConversationByReference(referenceType, referenceId, { pollUntilFound: true });
  const reported = useRef<string>(undefined);
  useEffect(() => {
    reported.current = undefined;
  }, [referenceType, referenceId]);
  useEffect(() => {
    if (data?.userState !== 'unread' || data.id === reported.current) return;
    reported.current = data.id;
    void queryClient.invalidateQueries({ queryKey: [UNREAD_BADGE_QUERY_KEY] });
  }, [data]);
}
