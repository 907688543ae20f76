/*
 * Draws the floating button above its children and decides what a press leads to. The announcement
 * is asked first and gets openNow as its own way on to the assistant.
 */
import { type ReactNode, useCallback } from 'react';

import { useAssistantStore, useAssistantVisibility } from '@/data/assistant/useAssistantStore';

import { FloatingActionButton } from './button/FloatingActionButton';
import { useXaiPoweredByTideraAnnouncement } from './partner-announcement/useXaiPoweredByTideraAnnouncement';
import { hideHistory } from './useHistoryView';
import { useOpenRequests } from './useOpenRequests';
import { useReopenAfterReturn } from './useReopenAfterReturn';

/** Lets the assistant's button float over the tabs, and opens the assistant for those who have asked for it. */
export function FloatingActionButtonProvider({ children }: { children: ReactNode }) {
  const openNow = useCallback(() => {
    hideHistory();
    useAssistantStore.getState().openModal();
  }, []);
  const isAssistantVisible = useAssistantVisibility();
  const { maybeShowAnnouncementBeforeAssistant, announcementElement } = useXaiPoweredByTideraAnnouncement({
    isAssistantVisible,
    onOpenAssistant: openNow,
  });
  const open = () => {
    // True means that the announcement has taken over the press. Opening the assistant as well
    // would put both on view at once.
    if (!maybeShowAnnouncementBeforeAssistant()) openNow();
  };
  useOpenRequests();
  useReopenAfterReturn();
  return (
    <>
      {children}
      <FloatingActionButton onPress={open} />
      {announcementElement}
    </>
  );
}
