import { useEffect } from 'react';

import { AssistantChat, type AssistantChatProps } from '@/components/assistant/modal/AssistantChat';
import { useConversation } from '@/data/messaging/useConversation';
import { useMarkConversationRead } from '@/data/messaging/useMarkConversationRead';
import { useUnreadConversationsBadge } from '@/data/messaging/useUnreadConversationsBadge';

import { CoachThreadView } from './CoachThreadView';
import { ThreadHeader, type ThreadHeaderProps } from './ThreadHeader';

interface ThreadViewProps extends Omit<ThreadHeaderProps, 'title'>, AssistantChatProps {
  isAiCoach: boolean;
  title?: string | null;
}

/** Reads what has come since, and tells the backend that the member has seen it. */
function useReadWhileOpen(conversationId: string | null, isOpen: boolean) {
  const { data, refetch } = useConversation(conversationId);
  const { unreadCount } = useUnreadConversationsBadge();
  const { mutate: markRead } = useMarkConversationRead();
  useEffect(() => {
    if (conversationId && isOpen) void refetch();
  }, [conversationId, isOpen, refetch, unreadCount]);
  const isUnread = data?.userState === 'unread';
  useEffect(() => {
    if (conversationId && isOpen && isUnread) markRead(conversationId);
  }, [conversationId, isOpen, isUnread, markRead]);
  return data;
}

/** One conversation of the inbox, with the assistant or with the care team. */
export function ThreadView({
  isAiCoach,
  title,
  onBack,
  backLabel,
  isMaximized,
  onToggleMaximize,
  ...chat
}: ThreadViewProps) {
  const { conversationId = null, isVisible, onClose } = chat;
  const stored = useReadWhileOpen(conversationId, isVisible);
  const fallback = conversationId ? 'Conversation' : isAiCoach ? 'New Quorvi chat' : 'New Conversation';
  return (
    <>
      <ThreadHeader
        backLabel={backLabel}
        isMaximized={isMaximized}
        onBack={onBack}
        onClose={onClose}
        onToggleMaximize={onToggleMaximize}
        title={stored?.title || title || fallback}
      />
      {isAiCoach && <AssistantChat {...chat} />}
      {!isAiCoach && conversationId && <CoachThreadView conversationId={conversationId} />}
    </>
  );
}
