import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { navigationRef } from '@/navigation/core/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** By then the log's screen has gone. */
const TRANSITION_MS = 350;

interface Screen {
  name: string;
  key?: string;
}

/** The screens that lie over one another where the member is. */
function getOpenScreens({ routes, index = routes.length - 1, type }: State): Screen[] {
  const current = routes[index];
  const open = type === 'tab' ? routes.slice(index, index + 1) : routes.slice(0, index + 1);
  return [...open, ...(current?.state ? getOpenScreens(current.state) : [])];
}

const listScreens = () => {
  const state = navigationRef.getRootState();
  return state ? getOpenScreens(state) : [];
};

/** Brings the assistant back, with the same chat, when the member returns from the log to which that had led. */
export function useReopenAfterReturn(): void {
  const isModalVisible = useAssistantStore((store) => store.isModalVisible);
  const target = useAssistantStore((store) => store.pendingReopenTargetScreen);
  const conversationId = useAssistantStore((store) => store.pendingReopenConversationId);
  /** What lay there when the assistant was opened. A chat about a meal can lead to the page on which it began. */
  const before = useRef<Screen[]>([]);
  useEffect(() => {
    if (isModalVisible) before.current = listScreens();
  }, [isModalVisible]);
  useEffect(() => {
    if (!target) return undefined;
    const known = new Set(before.current.map(({ key }) => key));
    const isThere = (screens: Screen[]) =>
      screens.some(({ key, name }) => name === target && !known.has(key));
    let hasArrived = isThere(listScreens());
    return navigationRef.addListener('state', () => {
      const screens = listScreens();
      if (isThere(screens)) {
        hasArrived = true;
        return;
      }
      // The event can still tell of the state before the screen had opened.
      if (!hasArrived && before.current.every(({ key }) => screens.some((screen) => screen.key === key)))
        return;
      const { clearPendingReopen, modalMode, openInbox, openModal } = useAssistantStore.getState();
      clearPendingReopen();
      // A meal opens within its tab. Whoever has gone on to another one has not come back.
      if (!hasArrived || (target === 'EntryDetail' && !screens.some(({ name }) => name === 'NowTab'))) return;
      setTimeout(() => {
        (modalMode === 'inbox' ? openInbox : openModal)();
        useAssistantStore.setState({ targetConversationId: conversationId });
      }, TRANSITION_MS);
    });
  }, [conversationId, target]);
}
