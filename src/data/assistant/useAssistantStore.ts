/*
 * Holds the state of the assistant's floating button and window, and the wishes of other places to
 * have it opened. The open* actions show the window at once. The requestOpen* actions only raise
 * isOpenRequested, and the requestQuorvi* actions leave a pendingLaunchRequest; both wait for a
 * reader to act on them. The first two groups write the same four opening fields, starting from
 * EMPTY, so nothing of an earlier opening remains. screenContext is separate from these fields and
 * lasts through opening and closing.
 */
import { createMemberStore } from '@/lib/memberStore';

import type { AssistantScreenContext } from './AssistantScreenContext';

export type AssistantModalMode = 'quorvi' | 'inbox';
export type FabCornerPosition = 'top-left' | 'top-right' | 'bottom-left' | 'bottom-right';

/** Left by a place that cannot open the assistant itself. */
export type AssistantLaunchRequest =
  | { type: 'chat'; initialMessage: string; screenContext: AssistantScreenContext | null }
  | { type: 'history' };

type Context = AssistantScreenContext | null;

/** What the next chat begins with. */
interface Opening {
  /** The inbox opens at this conversation. */
  targetConversationId: string | null;
  /** Sent as the member's first message. */
  initialMessage: string | null;
  /** Shown as the assistant's first message. */
  initialAssistantMessage: string | null;
  /** Goes with the first message in place of the screen's own context. */
  chatLaunchContext: Context;
}

interface AssistantState extends Opening {
  /** The floating button is shown. */
  isVisible: boolean;
  /**
   * Independent of isVisible: hiding the button does not close the window.
   */
  isModalVisible: boolean;
  /**
   * Keeps its last value when the window closes.
   */
  modalMode: AssistantModalMode;
  /**
   * A single slot, in which a later request replaces one that was not yet consumed.
   */
  pendingLaunchRequest: AssistantLaunchRequest | null;
  /**
   * A wish and not a state of the window. The open* actions do not lower it; clearOpenRequest,
   * cancelOpenRequest and the consuming of a launch request do.
   */
  isOpenRequested: boolean;
  screenContext: Context;
  fabCornerPosition: FabCornerPosition;
  /** To open again when the member comes back from `pendingReopenTargetScreen`. */
  pendingReopenConversationId: string | null;
  /**
   * Written and cleared together with `pendingReopenConversationId`. The store does not compare it
   * with the current screen; its reader has to.
   */
  pendingReopenTargetScreen: string | null;
}

interface AssistantActions {
  showAssistant: (context: AssistantScreenContext) => void;
  hideAssistant: () => void;
  setScreenContext: (context: Context) => void;
  setFabCornerPosition: (corner: FabCornerPosition) => void;
  openModal: (initialMessage?: string) => void;
  openQuorviHistory: () => void;
  openModalWithInitialMessage: (message: string, context: Context) => void;
  openInbox: () => void;
  openInboxWithInitialMessage: (message: string, context: Context) => void;
  openInboxWithAssistantMessage: (message: string, context: Context) => void;
  openModalWithConversation: (conversationId: string) => void;
  closeModal: () => void;
  closeModalAndReopenAfterReturn: (conversationId: string, targetScreen: string) => void;
  clearPendingReopen: () => void;
  requestQuorviChat: (initialMessage: string) => void;
  requestQuorviHistory: () => void;
  /** Hands the request out once. */
  consumePendingLaunchRequest: () => AssistantLaunchRequest | null;
  clearPendingLaunchRequest: () => void;
  requestOpen: () => void;
  requestOpenWithInitialMessage: (message: string) => void;
  requestOpenWithAssistantMessage: (message: string, context?: Context) => void;
  clearOpenRequest: () => void;
  cancelOpenRequest: () => void;
  clearInitialMessage: () => void;
  clearInitialAssistantMessage: () => void;
  clearChatLaunchContext: () => void;
}

const EMPTY: Opening = {
  targetConversationId: null,
  initialMessage: null,
  initialAssistantMessage: null,
  chatLaunchContext: null,
};

/** Through this, any part of the app opens the assistant and tells it what the member is looking at. */
export const useAssistantStore = createMemberStore<AssistantState & AssistantActions>(
  'assistant',
  (set, get) => {
    // The order of the spreads matters: EMPTY clears all four fields, then `opening` sets those of
    // this call. After openModal('Hello'), openModalWithConversation('7') leaves
    // targetConversationId at '7' and initialMessage at null.
    const open = (modalMode: AssistantModalMode, opening: Partial<Opening> = {}) =>
      set({ isModalVisible: true, modalMode, ...EMPTY, ...opening });
    // Writes the same fields as open, but touches neither isModalVisible nor modalMode. An open*
    // action that runs later clears these fields again, so whoever answers the request has to read
    // the message first and pass it on.
    const requestOpening = (opening: Partial<Opening> = {}) =>
      set({ isOpenRequested: true, ...EMPTY, ...opening });

    return {
      ...EMPTY,
      isVisible: false,
      isModalVisible: false,
      modalMode: 'quorvi',
      pendingLaunchRequest: null,
      isOpenRequested: false,
      screenContext: null,
      fabCornerPosition: 'bottom-right',
      pendingReopenConversationId: null,
      pendingReopenTargetScreen: null,

      showAssistant: (screenContext) => set({ isVisible: true, screenContext }),
      // Drops the context as well, so a chat requested after this carries a null screenContext.
      hideAssistant: () => set({ isVisible: false, screenContext: null }),
      setScreenContext: (screenContext) => set({ screenContext }),
      setFabCornerPosition: (fabCornerPosition) => set({ fabCornerPosition }),

      // Without the `?? null`, a call with no message would spread undefined over the null from
      // EMPTY.
      openModal: (initialMessage) => open('quorvi', { initialMessage: initialMessage ?? null }),
      openQuorviHistory: () => open('quorvi'),
      openModalWithInitialMessage: (initialMessage, chatLaunchContext) =>
        open('quorvi', { initialMessage, chatLaunchContext }),
      openInbox: () => open('inbox'),
      openInboxWithInitialMessage: (initialMessage, chatLaunchContext) =>
        open('inbox', { initialMessage, chatLaunchContext }),
      openInboxWithAssistantMessage: (initialAssistantMessage, chatLaunchContext) =>
        open('inbox', { initialAssistantMessage, chatLaunchContext }),
      openModalWithConversation: (targetConversationId) => open('inbox', { targetConversationId }),
      closeModal: () => set({ isModalVisible: false, ...EMPTY }),
      // Of the actions here, only clearPendingReopen empties this pair again. A plain closeModal
      // or a new opening leaves it standing.
      closeModalAndReopenAfterReturn: (pendingReopenConversationId, pendingReopenTargetScreen) =>
        set({ isModalVisible: false, ...EMPTY, pendingReopenConversationId, pendingReopenTargetScreen }),
      clearPendingReopen: () => set({ pendingReopenConversationId: null, pendingReopenTargetScreen: null }),

      // The function form of set copies the screenContext of this moment into the request, so
      // moving to another screen before it is consumed does not change it.
      requestQuorviChat: (initialMessage) =>
        set(({ screenContext }) => ({
          pendingLaunchRequest: { type: 'chat', initialMessage, screenContext },
        })),
      requestQuorviHistory: () => set({ pendingLaunchRequest: { type: 'history' } }),
      // Returns null and writes nothing if there is no request. Otherwise the request is read
      // before it is cleared, in one synchronous step, so a second caller gets null. An open
      // request and both initial messages are dropped with it, while targetConversationId and
      // chatLaunchContext stay.
      consumePendingLaunchRequest() {
        const { pendingLaunchRequest } = get();
        if (pendingLaunchRequest)
          set({
            pendingLaunchRequest: null,
            isOpenRequested: false,
            initialMessage: null,
            initialAssistantMessage: null,
          });
        return pendingLaunchRequest;
      },
      clearPendingLaunchRequest: () => set({ pendingLaunchRequest: null }),

      requestOpen: () => requestOpening(),
      requestOpenWithInitialMessage: (initialMessage) => requestOpening({ initialMessage }),
      requestOpenWithAssistantMessage: (initialAssistantMessage, chatLaunchContext = null) =>
        requestOpening({ initialAssistantMessage, chatLaunchContext }),
      // Lowers the flag but keeps the messages and the context for a reader that still has to use
      // them; cancelOpenRequest drops those too.
      clearOpenRequest: () => set({ isOpenRequested: false }),
      cancelOpenRequest: () =>
        set({
          isOpenRequested: false,
          initialMessage: null,
          initialAssistantMessage: null,
          chatLaunchContext: null,
        }),
      clearInitialMessage: () => set({ initialMessage: null }),
      clearInitialAssistantMessage: () => set({ initialAssistantMessage: null }),
      clearChatLaunchContext: () => set({ chatLaunchContext: null }),
    };
  },
);

/**
 * Selects a single field, as the two hooks below do, so a component renders again only when that
 * field changes.
 */
export const useAssistantVisibility = () => useAssistantStore(({ isVisible }) => isVisible);
export const useAssistantContext = () => useAssistantStore(({ screenContext }) => screenContext);
export const useFabCornerPosition = () => useAssistantStore(({ fabCornerPosition }) => fabCornerPosition);

export function useAssistantModal() {
  const isVisible = useAssistantStore(({ isModalVisible }) => isModalVisible);
  const mode = useAssistantStore(({ modalMode }) => modalMode);
  // Read without subscribing: the actions are created once with the store and no set here replaces
  // them.
  const { openModal: open, closeModal: close } = useAssistantStore.getState();
  return { isVisible, mode, open, close };
}
