import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

import { type ConversationMessage, isFromMember } from './Conversation';
import { CONVERSATION_QUERY_KEY } from './conversationKeys';
import { getConversationQuery } from './conversationQueries';
import { useSendMessage } from './useSendMessage';

interface Draft {
  text: string;
  /** How many messages there were before it went out. Whether it has arrived is not known yet. */
  sentAfter?: number;
}

const hasArrived = ({ text, sentAfter }: Draft, messages: ConversationMessage[] = []): boolean =>
  sentAfter !== undefined &&
  messages.slice(sentAfter).some((message) => isFromMember(message) && message.body === text);

/**
 * What the member writes in a conversation. It belongs to that, not to the screen: it stays on the phone until the
 * backend has it, wherever the member goes meanwhile.
 */
export function useDraft(conversationId: string, messages: ConversationMessage[]) {
  const [draft, setDraft] = usePersistedOptionalPayload<Draft>(`messageDraft:${conversationId}`);
  const { mutateAsync: sendMessage } = useSendMessage();
  const mutationKey = ['draft', conversationId];
  const isSending = useIsMutating({ mutationKey }) > 0;
  const { mutateAsync: send } = useMutation({
    mutationKey,
    async mutationFn(stored: Draft) {
      const isThere = async (sent: Draft) =>
        hasArrived(sent, (await getConversationQuery(conversationId))?.messages);
      // Perhaps only the answer was lost. Sent again, the message would be there twice.
      if (stored.sentAfter === undefined || !(await isThere(stored))) {
        const sent = { text: stored.text.trim(), sentAfter: messages.length };
        setDraft(sent);
        try {
          await sendMessage({ conversationId, body: sent.text });
        } catch (error) {
          if (!(await isThere(sent).catch(() => false))) throw error;
        }
      }
      setDraft(null);
      const queryKey = [CONVERSATION_QUERY_KEY, conversationId];
      await queryClient.refetchQueries({ queryKey }, { cancelRefetch: false });
    },
  });

  const isOld = !isSending && draft !== null && hasArrived(draft, messages);
  useEffect(() => {
    if (isOld) setDraft(null);
  }, [isOld, setDraft]);
  return {
    text: draft && !isSending && !isOld ? draft.text : '',
    setText: useCallback((text: string) => setDraft(text ? { text } : null), [setDraft]),
    isSending,
    /** Rejects when the message has not arrived, or when nobody can tell. */
    send: async () => {
      if (draft?.text.trim() && !isSending) await send(draft);
    },
  };
}
