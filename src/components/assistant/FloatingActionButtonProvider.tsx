import { type ReactNode, useCallback } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';

import { FloatingActionButton } from './button/FloatingActionButton';
import { useOpenRequests } from './useOpenRequests';

/** Lets the assistant's button float over the tabs, and opens the assistant for those who have asked for it. */
export function FloatingActionButtonProvider({ children }: { children: ReactNode }) {
  const openNow = useCallback(() => useAssistantStore.getState().openModal(), []);
  useOpenRequests();
  return (
    <>
      {children}
      <FloatingActionButton onPress={openNow} />
    </>
  );
}
