/*
 * Joins the header, the chat and the guide, and decides when one chat gives way to the next. A
 * Beginning holds what a chat starts with, and its number is the chat's React key, so a higher
 * number discards the old chat and mounts a new one. The chat reports back through an outline,
 * which tells the header whether there are messages, the guide how to ask, and the hook whether a
 * question is still open.
 */
import { useCallback, useEffect, useState } from 'react';

import type { AssistantScreenContext } from '@/data/assistant/AssistantScreenContext';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useContextExtraction } from '@/data/insights/useContextExtraction';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { AssistantChat, type ChatOutline } from './AssistantChat';
import { ConversationalHeader } from './ConversationalHeader';
import { TideraGuideModal } from './TideraGuideModal';

interface QuorviPaneProps {
  isVisible: boolean;
  isMaximized: boolean;
  onToggleMaximize: () => void;
  onLeaveFor: (conversationId: string | null, screen: string) => void;
  onOpenSettings: () => void;
}

/** What a chat began with. Another number is another chat. */
interface Beginning {
  number: number;
  /** The meal that was on view. */
  insightContextId: string | null;
  initialMessage?: string;
  launchContext?: AssistantScreenContext | null;
  /** A stored chat to which the member comes back. */
  conversationId?: string;
}

/** Begins a new chat with a first message from the store, and for each meal that the member looks at. */
function useBeginning(isVisible: boolean, { isUnfinished, conversationId }: Partial<ChatOutline> = {}) {
  const { contextId } = useContextExtraction();
  // The meal on view at mount counts as the first chat's own, so it does not trigger a new chat.
  const [beginning, setBeginning] = useState<Beginning>({ number: 1, insightContextId: contextId });
  const initialMessage = useAssistantStore((store) => store.initialMessage);
  const targetId = useAssistantStore((store) => store.targetConversationId);
  // Builds a whole new Beginning, so a message or conversation id from the previous chat is not
  // carried over. The number is written last and goes up by one whatever is passed in: 1 becomes
  // 2, and the chat is remounted.
  const begin = useCallback(
    (first: Partial<Beginning> = {}) =>
      setBeginning(({ number }) => ({ insightContextId: contextId, ...first, number: number + 1 })),
    [contextId],
  );
  // Waits until the pane is visible, then takes the message out of the store. Clearing it matters:
  // begin changes with contextId and would run the effect again, starting a second chat with the
  // same message.
  useEffect(() => {
    if (!isVisible || !initialMessage) return;
    const { chatLaunchContext, clearInitialMessage, clearChatLaunchContext } = useAssistantStore.getState();
    begin({ initialMessage, launchContext: chatLaunchContext });
    clearInitialMessage();
    clearChatLaunchContext();
  }, [begin, initialMessage, isVisible]);
  useEffect(() => {
    if (!isVisible || !targetId) return;
    // If the wanted chat is already open, only its meal is brought up to date and the number
    // stays, so nothing remounts. Otherwise it is loaded as a new beginning, unless the present
    // chat still has an open question.
    if (targetId === conversationId) setBeginning((now) => ({ ...now, insightContextId: contextId }));
    else if (!isUnfinished) begin({ conversationId: targetId });
    useAssistantStore.setState({ targetConversationId: null });
  }, [begin, contextId, conversationId, isUnfinished, isVisible, targetId]);
  // A question without an answer stays until it has one.
  const isOfAnother =
    isVisible && !isUnfinished && !initialMessage && !targetId && contextId !== beginning.insightContextId;
  // Holds back while a first message or a target is pending, since those effects settle the
  // beginning themselves. After begin the stored meal equals contextId, so the condition turns
  // false and the effect does not repeat.
  useEffect(() => {
    if (isOfAnother) begin();
  }, [begin, isOfAnother]);
  return { beginning, startFresh: begin };
}

/** The chat with the assistant under its own head. */
export function QuorviPane({ isVisible, onLeaveFor, onOpenSettings, ...size }: QuorviPaneProps) {
  const { closeModal } = useAssistantStore.getState();
  // Undefined until the chat first reports; the hook then treats the chat as having neither an
  // open question nor an id.
  const [outline, setOutline] = useState<ChatOutline>();
  const { beginning, startFresh } = useBeginning(isVisible, outline);
  // The number is split off to serve as the key; the rest of the beginning becomes the chat's
  // props.
  const { number, ...first } = beginning;
  const [isGuideVisible, setIsGuideVisible] = useState(false);
  return (
    <>
      <ConversationalHeader
        {...size}
        hasMessages={outline?.hasMessages}
        onClose={closeModal}
        onOpenSettings={onOpenSettings}
        onStartFresh={() => {
          posthogCapture('Tidera Guide - Started Fresh');
          startFresh();
        }}
        onViewGuide={() => setIsGuideVisible(true)}
      />
      <AssistantChat
        {...first}
        isVisible={isVisible}
        key={number}
        onClose={closeModal}
        onLeaveFor={onLeaveFor}
        onOpenSettings={onOpenSettings}
        onOutlineChange={setOutline}
      />
      <TideraGuideModal
        isVisible={isVisible && isGuideVisible}
        onClose={() => setIsGuideVisible(false)}
        onSendMessage={outline?.ask}
      />
    </>
  );
}
