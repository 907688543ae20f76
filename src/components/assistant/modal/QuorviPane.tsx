import { useCallback, useEffect, useState } from 'react';

import type { AssistantScreenContext } from '@/data/assistant/AssistantScreenContext';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { AssistantChat, type ChatOutline } from './AssistantChat';
import { ConversationalHeader } from './ConversationalHeader';
import { TideraGuideModal } from './TideraGuideModal';

interface QuorviPaneProps {
  isVisible: boolean;
  isMaximized: boolean;
  onToggleMaximize: () => void;
  onLeaveFor: (conversationId: string | null, screen: string) => void;
}

/** What a chat began with. Another number is another chat. */
interface Beginning {
  number: number;
  initialMessage?: string;
  screenContext?: AssistantScreenContext | null;
}

/** Takes a first message out of the store and begins a new chat with it. */
function useBeginning(isVisible: boolean) {
  const [beginning, setBeginning] = useState<Beginning>({ number: 1 });
  const initialMessage = useAssistantStore((store) => store.initialMessage);
  const startFresh = useCallback(() => setBeginning(({ number }) => ({ number: number + 1 })), []);
  useEffect(() => {
    if (!isVisible || !initialMessage) return;
    const { chatLaunchContext, clearInitialMessage, clearChatLaunchContext } = useAssistantStore.getState();
    setBeginning(({ number }) => ({
      number: number + 1,
      initialMessage,
      screenContext: chatLaunchContext ?? undefined,
    }));
    clearInitialMessage();
    clearChatLaunchContext();
  }, [initialMessage, isVisible]);
  return { beginning, startFresh };
}

/** The chat with the assistant under its own head. */
export function QuorviPane({ isVisible, onLeaveFor, ...size }: QuorviPaneProps) {
  const { closeModal } = useAssistantStore.getState();
  const { beginning, startFresh } = useBeginning(isVisible);
  const { number, ...first } = beginning;
  const [outline, setOutline] = useState<ChatOutline>();
  const [isGuideVisible, setIsGuideVisible] = useState(false);
  return (
    <>
      <ConversationalHeader
        {...size}
        hasMessages={outline?.hasMessages}
        onClose={closeModal}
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
        onOutlineChange={setOutline}
      />
      <TideraGuideModal
        isVisible={isVisible && isGuideVisible}
        onClose={() => setIsGuideVisible(false)}
        onSendMessage={outline?.sendMessage}
      />
    </>
  );
}
