/*
 * Shows either the list of conversations or the one that is open, in the same place. The thread
 * state decides: undefined means the list, and going back sets it to undefined again. A thread is
 * set by a tap in the list, by composing, or by a request waiting in the assistant store, which is
 * taken over once the pane is visible and then cleared. With history given, the same pane lists
 * the chats with the assistant alone and closes through the history's own callback.
 */
import { useEffect, useState } from 'react';

import { DisclosureSheet } from '@/components/assistant/modal/DisclosureSheet';
import type { AssistantScreenContext } from '@/data/assistant/AssistantScreenContext';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { ConversationFilter } from '@/data/gql/enums';
import { type Conversation, isWithAssistant } from '@/data/messaging/Conversation';
import { useConversation } from '@/data/messaging/useConversation';
import { useMarkAllConversationsRead } from '@/data/messaging/useMarkAllConversationsRead';
import { toastIfFails } from '@/design-system/toast/toastIfFails';

import { ConversationList } from './ConversationList';
import { InboxHeader } from './InboxHeader';
import { ThreadView } from './ThreadView';

export interface InboxPaneProps {
  isVisible: boolean;
  isMaximized: boolean;
  onToggleMaximize: () => void;
  /**
   * Gets the id of the conversation being left, or null where it has none, and the name of the
   * screen to go to.
   */
  onLeaveFor: (conversationId: string | null, screen: string) => void;
  onOpenSettings: () => void;
  /** Shows the chats with the assistant alone, and leads back from them. */
  history?: { onClose: () => void };
}

/** The conversation that is open. One without an id begins now. */
interface Thread {
  /**
   * Used as the React key of ThreadView. A new key mounts a fresh view, so no state of the former
   * conversation is carried into the next one, even if neither has an id.
   */
  key: number;
  id?: string;
  title?: string | null;
  isAiCoach?: boolean;
  initialMessage?: string | null;
  initialAssistantMessage?: string | null;
  launchContext?: AssistantScreenContext | null;
}

/**
 * Counts for the whole module, so two threads never share a key, even across several panes.
 */
let lastKey = 0;
const toThread = (thread: Omit<Thread, 'key'>): Thread => ({ key: ++lastKey, ...thread });

/** Opens what the store asks for: a conversation, or a new one with its first message. */
function useRequestedThread(isVisible: boolean, open: (change: (now?: Thread) => Thread) => void) {
  const targetId = useAssistantStore((store) => store.targetConversationId);
  const initialMessage = useAssistantStore((store) => store.initialMessage);
  const initialAssistantMessage = useAssistantStore((store) => store.initialAssistantMessage);
  useEffect(() => {
    // A request made while the pane is hidden stays in the store and is served when isVisible
    // turns true. The run that follows the clearing below ends here, too.
    if (!isVisible || !(targetId || initialMessage || initialAssistantMessage)) return;
    // The launch context is read at this moment and not subscribed to, so a change of it alone
    // opens nothing.
    const store = useAssistantStore.getState();
    // Gathered before the store is cleared, since the thread must keep these values after the
    // store has let go of them. A target id takes precedence, and then they are not used.
    const begin = { initialMessage, initialAssistantMessage, launchContext: store.chatLaunchContext };
    // The member may come back to the one that is open.
    if (targetId) open((now) => (now?.id === targetId ? now : toThread({ id: targetId })));
    else open(() => toThread({ isAiCoach: true, ...begin }));
    // Clearing makes the request count once. Otherwise, showing the pane again would reopen the
    // conversation after the member had gone back to the list.
    store.clearInitialMessage();
    store.clearInitialAssistantMessage();
    store.clearChatLaunchContext();
    // Back at null, a later request for the same id is a change again and runs the effect.
    useAssistantStore.setState({ targetConversationId: null });
  }, [initialAssistantMessage, initialMessage, isVisible, open, targetId]);
}

/** All conversations, and the one that is open. */
export function InboxPane({ isVisible, onLeaveFor, onOpenSettings, history, ...size }: InboxPaneProps) {
  // Read without a subscription, as the pane need not render again when other parts of the store
  // change.
  const { closeModal } = useAssistantStore.getState();
  const [filter, setFilter] = useState<ConversationFilter>(ConversationFilter.All);
  const [searchQuery, setSearchQuery] = useState('');
  const [thread, setThread] = useState<Thread>();
  const [showsDisclosure, setShowsDisclosure] = useState(false);
  const { mutateAsync: markAllRead } = useMarkAllConversationsRead();
  // The setter from useState keeps its identity, so passing it does not make the effect run on
  // every render.
  useRequestedThread(isVisible, setThread);
  // A message that was tapped names its conversation, but not with whom it is.
  const named = useConversation((thread?.isAiCoach === undefined && thread?.id) || null);
  // What the thread itself says comes first, and a plain false counts, too. For a thread opened by
  // id alone this stays undefined until the conversation has loaded.
  const isAiCoach = thread?.isAiCoach ?? (named.data ? isWithAssistant(named.data) : undefined);

  if (thread) {
    // The rest still holds isAiCoach as the thread had it. The prop of that name stands after the
    // spread below, so the resolved value wins.
    const { key, id, title, ...begin } = thread;
    return (
      <ThreadView
        {...size}
        {...begin}
        backLabel={history ? 'Chats' : undefined}
        conversationId={id}
        isAiCoach={isAiCoach}
        isVisible={isVisible}
        key={key}
        onBack={() => setThread(undefined)}
        onClose={closeModal}
        onLeaveFor={onLeaveFor}
        onOpenSettings={onOpenSettings}
        title={title}
      />
    );
  }
  const compose = () => setThread(toThread({ isAiCoach: true }));
  // The whole conversation is at hand here, so its kind and title are known at once and the lookup
  // by id is not needed.
  const open = (conversation: Conversation) =>
    setThread(
      toThread({ id: conversation.id, title: conversation.title, isAiCoach: isWithAssistant(conversation) }),
    );
  const readAll = () => toastIfFails(markAllRead(), 'That did not work. Please try again.');
  return (
    <>
      <InboxHeader
        filter={filter}
        onClose={history?.onClose ?? closeModal}
        onFilterChange={setFilter}
        onMarkAllRead={readAll}
        onNewConversation={compose}
        onReviewDisclosure={history ? undefined : () => setShowsDisclosure(true)}
        onSearchChange={setSearchQuery}
        searchQuery={searchQuery}
        title={history && 'Your chats'}
      />
      <DisclosureSheet isVisible={isVisible && showsDisclosure} onClose={() => setShowsDisclosure(false)} />
      {isVisible && (
        <ConversationList
          filter={filter}
          onCompose={compose}
          onlyAssistant={Boolean(history)}
          onOpen={open}
          searchQuery={searchQuery}
        />
      )}
    </>
  );
}
