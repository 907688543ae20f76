import { useEffect } from 'react';

import { AssistantChat, type AssistantChatProps } from '@/components/assistant/modal/AssistantChat';
import { useConversation } from '@/data/messaging/useConversation';
import { useMarkReadWhileOpen } from '@/data/messaging/useMarkReadWhileOpen';
import { useUnreadConversationsBadge } from '@/data/messaging/useUnreadConversationsBadge';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';

import { CoachThreadView } from './CoachThreadView';
import { ThreadHeader, type ThreadHeaderProps } from './ThreadHeader';

interface ThreadViewProps extends Omit<ThreadHeaderProps, 'title'>, AssistantChatProps {
  /** Unknown until the conversation is loaded, where only its id is given. */
  isAiCoach?: boolean;
  title?: string | null;
}

/** In the place of a conversation that is not there yet. */
function MissingThread({ conversationId }: { conversationId: string }) {
  const { isLoading, refetch } = useConversation(conversationId);
  if (isLoading) return <LoadingIndicator size="large" />;
  return (
    <ScreenNotice
      button={{ buttonId: 'thread.retry', title: 'Try again', onPress: () => void refetch() }}
      message="Check your connection and try again."
      title="This conversation could not be loaded"
    />
  );
}

/** Reads what has come since. */
function useFreshConversation(conversationId: string | null, isOpen: boolean) {
  const { data, refetch } = useConversation(conversationId);
  const { unreadCount } = useUnreadConversationsBadge();
  useEffect(() => {
    if (conversationId && isOpen) void refetch();
  }, [conversationId, isOpen, refetch, unreadCount]);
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
  const stored = useFreshConversation(conversationId, isVisible);
  // A chat with the assistant sees to that itself, also where it is no thread of the inbox.
  useMarkReadWhileOpen(stored, isVisible && !isAiCoach);
  const missingId = stored ? null : conversationId;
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
      {missingId && <MissingThread conversationId={missingId} />}
      {!missingId && isAiCoach && <AssistantChat {...chat} draftId={conversationId ?? undefined} />}
      {!missingId && !isAiCoach && conversationId && <CoachThreadView conversationId={conversationId} />}
    </>
  );
}
