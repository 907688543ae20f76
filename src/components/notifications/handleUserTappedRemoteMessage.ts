import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useSession } from '@/data/session/useSession';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { convertToURLScheme } from '@/navigation/core/links';
import type { ReceivedNotification } from '@/platform/notifications';
import { canOpenUrl, openUrl } from '@/platform/openUrl';

const TAG = '[NotificationsHandler] handleUserTappedRemoteMessage';

/** What a log may know of a message: its words can be about the member's health. */
export const outlineOf = ({ id, data }: ReceivedNotification) => ({
  id,
  type: data.type,
  fields: Object.keys(data),
});

async function open(url: string): Promise<void> {
  try {
    if (await canOpenUrl(url)) await openUrl(convertToURLScheme(url));
  } catch (error) {
    sendErrorReport(error, 'handleUserTappedRemoteMessage');
  }
}

/** Leads to what a tapped push message is about. */
export function handleUserTappedRemoteMessage(message: ReceivedNotification): void {
  const { conversationId, type, url } = message.data;
  posthogCapture('Notifications - Notification Clicked', message.data);
  logger.info(TAG, { metadata: { remoteMessage: outlineOf(message), appActive: false } });
  const isFromCareTeam = type === 'coach_message';
  if (isFromCareTeam) posthogCapture('Coach Message - Notification Clicked');
  // A message of the care team is read in its conversation, not behind its link.
  const hasConversation = typeof conversationId === 'string' && conversationId !== '';
  if (!hasConversation && !isFromCareTeam) {
    if (typeof url === 'string') void open(url);
    return;
  }
  // Whoever signs in next is not the one it was written to.
  if (!useSession.getState().loggedIn) return;
  const { openInbox, openModalWithConversation } = useAssistantStore.getState();
  if (hasConversation) {
    logger.info(`${TAG} - opening conversation`, { metadata: { type, conversationId } });
    openModalWithConversation(conversationId);
  } else {
    logger.info(`${TAG} - opening inbox without conversation`);
    openInbox();
  }
}
