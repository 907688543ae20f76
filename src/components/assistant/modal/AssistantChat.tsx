/*
 * Runs one chat with the assistant, from consent to the reply and its follow-up suggestions.
 * Questions pass through useQuestions, which is told when sending is possible, and go out by way
 * of the handlers to useChatMessages, whose messages and state drive what is drawn. A loading
 * indicator or the consent panel takes the place of the chat until it can begin. The holder of the
 * chat learns of its state through onOutlineChange.
 */
import { useCallback, useEffect, useMemo } from 'react';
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
import { getSuggestionsFromMessage } from '@/data/assistant/chatMessage';
import { getReplyLength } from '@/data/assistant/keepLongerReply';
import { useAvailableTideraGuideModels } from '@/data/assistant/useAvailableTideraGuideModels';
import { useTideraGuideConsent } from '@/data/assistant/useTideraGuideConsent';
import { useTideraGuideModelSelection } from '@/data/assistant/useTideraGuideModelSelection';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { ChatWelcome } from './ChatWelcome';
import { ConsentPanel } from './ConsentPanel';
import { GuideDisclaimer } from './GuideDisclaimer';
import { useChatMessages } from './useChatMessages';
import { useChatOpening } from './useChatOpening';
import { useModalHandlers } from './useModalHandlers';
import { useQuestions } from './useQuestions';
import { useReplyAnnouncement } from './useReplyAnnouncement';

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
  /**
   * The chat may be mounted while this is false. The hooks for messages, opening and announcements
   * and the input are all told of it.
   */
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
  /**
   * Without it the settings callout is left out.
   */
  onOpenSettings?: () => void;
}

/**
 * Brings together the feature flag, the models on offer and the member's choice. The names of the
 * returned fields matter, because the whole object is spread into MessageInput as props.
 */
function useModelChoice() {
  const isModelSelectorEnabled = Boolean(useFeatureFlag('tidera-guide-model-selector-enabled'));
  const { availableModels, defaultModel } = useAvailableTideraGuideModels(isModelSelectorEnabled);
  // Memoized so that the selection hook gets the same array as long as the models are the same,
  // not a new one on each render.
  const availableModelIds = useMemo(() => availableModels.map(({ id }) => id), [availableModels]);
  const { selectedModel, handleModelChange } = useTideraGuideModelSelection({
    availableModelIds,
    defaultModel,
  });
  return { isModelSelectorEnabled, availableModels, selectedModel, onModelChange: handleModelChange };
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
  const { hasConsented, isLoading: isConsentLoading, setConsent } = useTideraGuideConsent();
  const models = useModelChoice();
  // The selected model goes in here, so the choice has to be made before this hook is called.
  const chat = useChatMessages({
    givenId,
    isVisible,
    launchContext,
    model: models.selectedModel,
    onConversationCreated,
  });
  const { authToken, conversationId, getConversationId, hasFailed, isBusy, messages } = chat;
  useReplyAnnouncement({ hasFailed, isBusy, isVisible });
  const { toggleResponse, ...responses } = useMessageState();

  // Asks for the id at the time of leaving instead of taking the one from a render, since a new
  // chat may get its id only after it has begun.
  const leaveFor = useCallback(
    (screen: string) => onLeaveFor(getConversationId(), screen),
    [getConversationId, onLeaveFor],
  );
  // The message list gets this as its onClose. Closing from there therefore goes through
  // onLeaveFor with the conversation id, not through the plain onClose.
  const leaveForMeal = useCallback(() => leaveFor('EntryDetail'), [leaveFor]);
  const handlers = useModalHandlers(onClose, chat.sendMessage, leaveFor);
  // Sending needs consent, a token, no reply under way and no failure left standing. What cannot
  // go out yet comes back in waiting and is drawn as faded bubbles under the messages.
  const { ask, isAsking, waiting } = useQuestions({
    first: initialMessage,
    canSend: hasConsented && Boolean(authToken) && !isBusy && !hasFailed,
    send: handlers.handleSendMessage,
    // The member goes on without the answer that has not come.
    onAsk: chat.clearError,
  });
  // A question that is still waiting is not among the messages yet, so isAsking has to count as
  // well.
  const hasAsked = isAsking || messages.some(({ role }) => role === 'user');
  // A chat opened with a first message is not new even before that message has been sent. Looking
  // at the messages alone would take it for new in the first renders.
  const isNew = !givenId && !initialMessage && !initialAssistantMessage && !hasAsked;
  const { askOwn, welcome } = useChatOpening({
    isVisible,
    isNew,
    hasConsented,
    authToken,
    isBusy,
    messages,
    setMessages: chat.setMessages,
    ask,
    initialAssistantMessage,
    insightContextId,
  });

  const hasMessages = messages.length > 0;
  // A failed reply counts as unfinished, too. Follow-up suggestions and the settings callout are
  // held back until this is false.
  const isUnfinished = isAsking || isBusy || hasFailed;
  // Depends on the two booleans and not on the messages, so a reply that grows piece by piece does
  // not call the holder each time. The holder should pass a stable onOutlineChange: one that is
  // new on every render and sets state there could go round in a loop.
  useEffect(() => {
    onOutlineChange?.({ hasMessages, isUnfinished, ask, conversationId });
  }, [ask, conversationId, hasMessages, isUnfinished, onOutlineChange]);

  // A stored chat shows the indicator only while it has nothing to show. Once messages are there,
  // loading again does not hide them. The returns from here on stand after all hooks, whose order
  // must not change between renders.
  if (isConsentLoading || (givenId && chat.isStoredLoading && !hasMessages))
    return <LoadingIndicator size="large" />;
  // Waiting questions are bare texts that may repeat, so the index serves as key. The same bubbles
  // are used in the consent panel and in the list.
  const next = waiting.map((text, index) => <MessageBubble content={text} key={index} role="user" />);
  // Until the member agrees, the questions stay in view here and canSend above is false.
  if (!hasConsented) return <ConsentPanel onAgree={() => setConsent(true)}>{next}</ConsentPanel>;

  // Undefined for an empty chat, which makes hasReply false and leaves followUps undefined.
  const last = messages.at(-1);
  // Decides two things below. The typing indicator of a busy chat goes away once the status is
  // "streaming" and this is true, and a failed reply is told whether a part of it has arrived.
  const hasReply = last?.role === 'assistant' && getReplyLength(messages) > 0;
  const followUps = last && !isUnfinished ? getSuggestionsFromMessage(last) : undefined;
  return (
    <View style={styles.chat}>
      <MessageList
        {...responses}
        empty={<ChatWelcome {...welcome} />}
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
          isVisible={isVisible}
          onOpenSettings={onOpenSettings}
          onResume={chat.resume}
          onSendMessage={askOwn}
          placeholder="Ask about your day..."
          unanswered={chat.unanswered}
        />
        <GuideDisclaimer />
      </View>
    </View>
  );
}

/**
 * The chat fills the height it is given, so the foot with the input stands below the list.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  chat: { flex: 1 },
  waiting: { gap: spacing.s, opacity: 0.6 },
  followUps: { paddingHorizontal: spacing.m },
  foot: { gap: spacing.s, paddingBottom: spacing.s },
}));
