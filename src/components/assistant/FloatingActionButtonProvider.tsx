import { type ReactNode, useCallback } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';

import { FloatingActionButton } from './button/FloatingActionButton';
import { hideHistory } from './useHistoryView';
import { useOpenRequests } from './useOpenRequests';
import { useReopenAfterReturn } from './useReopenAfterReturn';

/** Lets the assistant's button float over the tabs, and opens the assistant for those who have asked for it. */
export function FloatingActionButtonProvider({ children }: { children: ReactNode }) {
  const openNow = useCallback(() => {
    hideHistory();
    useAssistantStore.getState().openModal();
  }, []);
  useOpenRequests();
  useReopenAfterReturn();
  return (
    <>
      {children}
      <FloatingActionButton onPress={openNow} />
    </>
  );
}
