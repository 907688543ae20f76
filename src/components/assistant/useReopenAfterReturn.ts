import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { navigationRef } from '@/navigation/core/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** By then the log's screen has gone. */
const TRANSITION_MS = 350;

/** The screens that lie over one another where the member is. */
function getOpenScreens({ routes, index = routes.length - 1, type }: State): string[] {
  const current = routes[index];
  const open = type === 'tab' ? routes.slice(index, index + 1) : routes.slice(0, index + 1);
  return [...open.map(({ name }) => name), ...(current?.state ? getOpenScreens(current.state) : [])];
}

/** Brings the assistant back when the member returns from the log that a chat had led to. */
export function useReopenAfterReturn(): void {
  const target = useAssistantStore((store) => store.pendingReopenTargetScreen);
  useEffect(() => {
    if (!target) return undefined;
    // The event can still tell of the state before the screen had opened.
    const listScreens = () => {
      const state = navigationRef.getRootState();
      return state ? getOpenScreens(state) : [];
    };
    // A chat about a meal can lead to the page on which it began.
    let hasArrived = listScreens().includes(target);
    return navigationRef.addListener('state', () => {
      const screens = listScreens();
      if (screens.includes(target)) hasArrived = true;
      else if (hasArrived) {
        const { clearPendingReopen, modalMode, openInbox, openModal } = useAssistantStore.getState();
        clearPendingReopen();
        // A meal opens within its tab. Whoever has gone on to another one has not come back.
        if (target !== 'EntryDetail' || screens.includes('NowTab'))
          setTimeout(() => (modalMode === 'inbox' ? openInbox : openModal)(), TRANSITION_MS);
      }
    });
  }, [target]);
}
