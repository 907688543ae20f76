/*
 * Fills a task screen with either a loading message or an error notice that offers a retry. Which
 * one shows depends on the error flag of the store state passed in; the caller decides when to
 * show it at all.
 */
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import type { useCheckInConfigInit } from '@/data/check-ins/useCheckInConfigInit';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';

interface StoreNotReadyProps {
  title: string;
  /**
   * Typed from the hook's own result, so callers can hand that over as it is.
   */
  store: ReturnType<typeof useCheckInConfigInit>;
}

/** Stands in for a screen until the member's check-ins are there. */
export const StoreNotReady = ({ store: { hasError, retry }, title }: StoreNotReadyProps) => (
  <TaskScreen title={title}>
    {hasError ? (
      <ScreenNotice
        button={{ buttonId: 'supplementCheckIns.retry', title: 'Try again', onPress: retry }}
        message="Check your connection and try again."
        title="Your check-ins could not be loaded"
      />
    ) : (
      <LoadingMessageWithIndicator message="Loading supplements..." />
    )}
  </TaskScreen>
);
