import { useAssistantStore } from '@/data/assistant/useAssistantStore';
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
  const { openInbox, openModalWithConversation } = useAssistantStore.getState();
  if (typeof conversationId === 'string' && conversationId) openModalWithConversation(conversationId);
  else if (isFromCareTeam) openInbox();
  else if (typeof url === 'string') void open(url);
}
