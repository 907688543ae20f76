import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';

import { SuggestionsPills } from '@/components/assistant/cards/SuggestionsPills';
import { FailedReply } from '@/components/assistant/chat/FailedReply';
import { MessageBubble } from '@/components/assistant/chat/MessageBubble';
import { MessageInput } from '@/components/assistant/chat/MessageInput';
import { MessageList } from '@/components/assistant/chat/MessageList';
import { TypingIndicator } from '@/components/assistant/chat/TypingIndicator';
import { useMessageState } from '@/components/assistant/chat/useMessageState';
import { SettingsCallout } from '@/components/assistant/settings/SettingsCallout';
import type { AssistantScreenContext } from '@/data/assistant/AssistantScreenContext';
import { type ChatMessage, getSuggestionsFromMessage, getTextOfMessage } from '@/data/assistant/chatMessage';
import { getReplyLength } from '@/data/assistant/keepLongerReply';
import { useAssistantContext } from '@/data/assistant/useAssistantStore';
import { useAvailableTideraGuideModels } from '@/data/assistant/useAvailableTideraGuideModels';
import { useConversationalModalState } from '@/data/assistant/useConversationalModalState';
import { useStarterSuggestions } from '@/data/assistant/useStarterSuggestions';
import { useSyncAfterToolMutations } from '@/data/assistant/useSyncAfterToolMutations';
import { useTideraGuideConsent } from '@/data/assistant/useTideraGuideConsent';
import { useTideraGuideModelSelection } from '@/data/assistant/useTideraGuideModelSelection';
import { useContextBasedInsightInitialMessage } from '@/data/insights/useContextBasedInsightInitialMessage';
import { useContextBasedInsightState } from '@/data/insights/useContextBasedInsightState';
import { useConversation } from '@/data/messaging/useConversation';
import { useMarkReadWhileOpen } from '@/data/messaging/useMarkReadWhileOpen';
import { useMe } from '@/data/user/useMe';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { ChatWelcome } from './ChatWelcome';
import { ConsentPanel } from './ConsentPanel';
import { GuideDisclaimer } from './GuideDisclaimer';
import { useModalHandlers } from './useModalHandlers';
import { useQuestions } from './useQuestions';
import { useThreadMessages } from './useThreadMessages';

/** What whoever holds a chat may want to know of it. */
export interface ChatOutline {
  hasMessages: boolean;
  /** A question has no whole answer yet. */
  isUnfinished: boolean;
  /** Asks it as soon as it may go out. */
  ask: (text: string) => void;
  /** Null as long as the chat is not stored. */
  conversationId: string | null;
}

export interface AssistantChatProps {
  isVisible: boolean;
  /** The stored conversation to go on with. */
  conversationId?: string | null;
  /** What the chat was opened about. */
  launchContext?: AssistantScreenContext | null;
  /** Sent as the member's first message. */
  initialMessage?: string | null;
  /** Shown as the assistant's first message. */
  initialAssistantMessage?: string | null;
  /** The meal on view. The chat begins with what the backend has written about it. */
  insightContextId?: string | null;
  /** Under it the question is kept that the member has not sent yet. */
  draftId?: string;
  onConversationCreated?: (conversationId: string) => void;
  onOutlineChange?: (outline: ChatOutline) => void;
  onClose: () => void;
  /** Closes the window for a screen from which the member may come back. */
  onLeaveFor: (conversationId: string | null, screen: string) => void;
  onOpenSettings?: () => void;
}

const toOpening = (text: string): ChatMessage => ({
  id: 'opening',
  role: 'assistant',
  parts: [{ type: 'text', text }],
});

function useModelChoice() {
  const isModelSelectorEnabled = Boolean(useFeatureFlag('tidera-guide-model-selector-enabled'));
  const { availableModels, defaultModel } = useAvailableTideraGuideModels(isModelSelectorEnabled);
  const availableModelIds = useMemo(() => availableModels.map(({ id }) => id), [availableModels]);
  const { selectedModel, handleModelChange } = useTideraGuideModelSelection({
    availableModelIds,
    defaultModel,
  });
  return { isModelSelectorEnabled, availableModels, selectedModel, onModelChange: handleModelChange };
}

/**
 * What a chat was opened about goes with its first question, and with the others until the member has gone on to
 * another screen.
 */
function useLaunchContext(launchContext?: AssistantScreenContext | null) {
  const { screen, id } = useAssistantContext() ?? {};
  const place = `${screen} ${id}`;
  const [askedFrom, setAskedFrom] = useState<string>();
  const isStillThere = askedFrom === undefined || askedFrom === place;
  return {
    screenContext: (isStillThere && launchContext) || undefined,
    holdPlace: () => setAskedFrom(place),
  };
}

/** A chat with the assistant, new or stored. It outlives the window around it, and so does what stands in it. */
export function AssistantChat({
  isVisible,
  conversationId: givenId = null,
  launchContext,
  initialMessage,
  initialAssistantMessage,
  insightContextId = null,
  draftId,
  onConversationCreated,
  onOutlineChange,
  onClose,
  onLeaveFor,
  onOpenSettings,
}: AssistantChatProps) {
  const styles = createStyles(useTheme());
  const { me } = useMe();
  const { hasConsented, isLoading: isConsentLoading, setConsent } = useTideraGuideConsent();
  const models = useModelChoice();
  const [conversationId, setConversationId] = useState(givenId);
  const opening = useRef<string>(undefined);

  const { screenContext, holdPlace } = useLaunchContext(launchContext);
  const chat = useConversationalModalState({
    isVisible,
    screenContext,
    conversationId,
    persistMessages: true,
    model: models.selectedModel,
    getOpeningAssistantMessage: () => opening.current,
    onConversationCreated(id) {
      holdPlace();
      setConversationId(id);
      onConversationCreated?.(id);
    },
  });
  const { authToken, throttledMessages: messages, isBusy, hasFailed, clearError, setMessages } = chat;
  useEffect(() => {
    const [first] = messages;
    opening.current = first?.role === 'assistant' ? getTextOfMessage(first) : undefined;
  }, [messages]);

  const stored = useConversation(conversationId);
  useMarkReadWhileOpen(stored.data, isVisible);
  useThreadMessages({
    conversationId,
    stored: stored.data?.messages,
    isMemberKnown: Boolean(me),
    isBusy,
    hasFailed,
    messages,
    loadMessages: chat.loadMessages,
  });
  useSyncAfterToolMutations(messages, isBusy);
  const { toggleResponse, ...responses } = useMessageState();

  const { getConversationId } = chat;
  const leaveFor = useCallback(
    (screen: string) => onLeaveFor(getConversationId(), screen),
    [getConversationId, onLeaveFor],
  );
  const leaveForMeal = useCallback(() => leaveFor('EntryDetail'), [leaveFor]);
  const handlers = useModalHandlers(onClose, chat.sendMessage, leaveFor);
  const canAsk = hasConsented && Boolean(authToken);
  const {
    ask: keep,
    isAsking,
    waiting,
  } = useQuestions({
    first: initialMessage,
    canSend: canAsk && !isBusy && !hasFailed,
    send: handlers.handleSendMessage,
  });
  const ask = useCallback(
    (text: string) => {
      // The member goes on without the answer that has not come.
      clearError();
      keep(text);
    },
    [clearError, keep],
  );
  const hasAsked = isAsking || messages.some(({ role }) => role === 'user');
  const isNew = !givenId && !initialMessage && !initialAssistantMessage && !hasAsked;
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

  useContextBasedInsightInitialMessage(isVisible && canAsk && isNew, insightContextId, setMessages);
  const { isLoading: isInsightLoading } = useContextBasedInsightState();

  const hasMessages = messages.length > 0;
  const isUnfinished = isAsking || isBusy || hasFailed;
  useEffect(() => {
    onOutlineChange?.({ hasMessages, isUnfinished, ask, conversationId });
  }, [ask, conversationId, hasMessages, isUnfinished, onOutlineChange]);

  if (isConsentLoading || (givenId && stored.isLoading && !hasMessages))
    return <LoadingIndicator size="large" />;
  const next = waiting.map((text, index) => <MessageBubble content={text} key={index} role="user" />);
  if (!hasConsented) return <ConsentPanel onAgree={() => setConsent(true)}>{next}</ConsentPanel>;

  const last = messages.at(-1);
  const hasReply = last?.role === 'assistant' && getReplyLength(messages) > 0;
  const followUps = last && !isUnfinished ? getSuggestionsFromMessage(last) : undefined;
  return (
    <View style={styles.chat}>
      <MessageList
        {...responses}
        empty={
          <ChatWelcome
            isLoading={starters.isLoadingStarters || (Boolean(insightContextId) && isInsightLoading)}
            onSuggestionTap={starters.handleSuggestionTap}
            suggestions={starters.currentSuggestions}
          />
        }
        hasNotice={hasFailed}
        isBusy={isBusy}
        messages={messages}
        onClose={leaveForMeal}
        onNavigateToDayReview={handlers.handleNavigateToDayReview}
        onOpenSupport={handlers.handleOpenSupport}
        onPressHealthLogCard={handlers.handleNavigateToEditLog}
        onToggleResponse={toggleResponse}>
        <TypingIndicator isVisible={isBusy && !(hasReply && chat.status === 'streaming')} />
        {hasFailed && <FailedReply hasPart={hasReply} onRetry={() => void chat.retry()} />}
        {next.length > 0 && <View style={styles.waiting}>{next}</View>}
        {followUps && (
          <View style={styles.followUps}>
            <SuggestionsPills
              isLoading={false}
              onSuggestionTap={ask}
              suggestions={followUps}
              variant="compact"
            />
          </View>
        )}
      </MessageList>
      <View style={styles.foot}>
        {onOpenSettings && !isUnfinished && (
          <SettingsCallout messageCount={messages.length} onOpenSettings={onOpenSettings} />
        )}
        <MessageInput
          {...models}
          authToken={authToken}
          draftId={draftId}
          isLoading={isBusy}
          onOpenSettings={onOpenSettings}
          onSendMessage={starters.handleSendMessageWithSuggestionClear}
          placeholder="Ask about your day..."
        />
        <GuideDisclaimer />
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  chat: { flex: 1 },
  waiting: { gap: spacing.s, opacity: 0.6 },
  followUps: { paddingHorizontal: spacing.m },
  foot: { gap: spacing.s, paddingBottom: spacing.s },
}));
