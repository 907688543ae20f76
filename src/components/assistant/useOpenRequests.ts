/*
 * Turns requests that wait in the assistant's store into an open window. A pending launch request
 * is consumed first and wins over the plain open flag. The choice between the history and the chat
 * is made before the window opens, so that it starts on the right view.
 */
import { useEffect } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';

import { hideHistory, showHistory } from './useHistoryView';

/** Opens the assistant for the places that can only ask for it. */
export function useOpenRequests(): void {
  const launchRequest = useAssistantStore((store) => store.pendingLaunchRequest);
  const isOpenRequested = useAssistantStore((store) => store.isOpenRequested);
  useEffect(() => {
    const store = useAssistantStore.getState();
    const request = store.consumePendingLaunchRequest();
    if (request?.type === 'history') {
      showHistory();
      return store.openQuorviHistory();
    }
    // The effect also runs on mount, when often nobody has asked for anything; the window must
    // then stay as it is.
    if (!request && !isOpenRequested) return;
    hideHistory();
    if (request) return store.openModalWithInitialMessage(request.initialMessage, request.screenContext);
    // Read before the request is cleared, so the opening below still has them. A message from the
    // assistant wins over an initial one, and with neither the window opens plainly.
    const { initialMessage, initialAssistantMessage, chatLaunchContext } = store;
    store.clearOpenRequest();
    if (initialAssistantMessage)
      store.openInboxWithAssistantMessage(initialAssistantMessage, chatLaunchContext);
    else if (initialMessage) store.openModalWithInitialMessage(initialMessage, chatLaunchContext);
    else store.openModal();
  }, [isOpenRequested, launchRequest]);
}
