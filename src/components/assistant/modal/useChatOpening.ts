import { useEffect } from 'react';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { useStarterSuggestions } from '@/data/assistant/useStarterSuggestions';
import { useContextBasedInsightInitialMessage } from '@/data/insights/useContextBasedInsightInitialMessage';
import { useContextBasedInsightState } from '@/data/insights/useContextBasedInsightState';

interface Options {
  isVisible: boolean;
  /** Nothing has been asked or said yet, and nothing was given to begin with. */
  isNew: boolean;
  hasConsented: boolean;
  authToken: string | null;
  isBusy: boolean;
  messages: ChatMessage[];
  setMessages: (messages: ChatMessage[]) => void;
  ask: (text: string) => void;
  /** Shown as the assistant's first message. */
  initialAssistantMessage?: string | null;
  /** The meal whose insight begins the chat. */
  insightContextId: string | null;
}

const toOpening = (text: string): ChatMessage => ({
  id: 'opening',
  role: 'assistant',
  parts: [{ type: 'text', text }],
});

/** How a chat begins: with a text of the assistant, or with questions that the member may ask. */
export function useChatOpening({
  isVisible,
  isNew,
  hasConsented,
  authToken,
  isBusy,
  messages,
  setMessages,
  ask,
  initialAssistantMessage,
  insightContextId,
}: Options) {
  const starters = useStarterSuggestions({
    isVisible: isVisible && isNew && hasConsented,
    messagesCount: messages.length,
    isBusy,
    authToken,
    onSendMessage: ask,
  });
  useEffect(() => {
    if (initialAssistantMessage) setMessages([toOpening(initialAssistantMessage)]);
  }, [initialAssistantMessage, setMessages]);

  const mayShowInsight = isVisible && hasConsented && Boolean(authToken) && isNew;
  useContextBasedInsightInitialMessage(mayShowInsight, insightContextId, setMessages);
  const { isLoading: isInsightLoading } = useContextBasedInsightState();
  return {
    /** What an empty chat offers. */
    welcome: {
      isLoading: starters.isLoadingStarters || (Boolean(insightContextId) && isInsightLoading),
      onSuggestionTap: starters.handleSuggestionTap,
      suggestions: starters.currentSuggestions,
    },
    /** Asks what the member has written, and takes the offered questions away. */
    askOwn: starters.handleSendMessageWithSuggestionClear,
  };
}
