import { useEffect } from 'react';

import { logger } from '@/lib/instrumentation/logger';
import { setAppBadge } from '@/platform/appBadge';

import { useUnreadConversationsBadge } from './useUnreadConversationsBadge';

/** Shows on the app's icon how many conversations with the care team hold something unread. */
export function UnreadMessagesAppIconBadgeSync(): null {
  const { teamUnreadCount, isLoading } = useUnreadConversationsBadge();
  useEffect(() => {
    if (isLoading) return;
    setAppBadge(teamUnreadCount).catch((error) =>
      logger.warn('[UnreadMessagesAppIconBadgeSync] Unable to set app icon badge count', {
        metadata: { badgeCount: teamUnreadCount, teamUnreadCount, error },
      }),
    );
  }, [isLoading, teamUnreadCount]);
  return null;
}
