/*
 * Blocks a panel with a message while the store says that an AI analysis is running.
 */
import { useAiAnalysisEstimatedSecondsRemaining } from '@/data/logging-with-macros/useAiAnalysisEstimatedSecondsRemaining';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { ContentBlockingOverlay } from '@/design-system/layout/ContentBlockingOverlay';
import { countOf } from '@/lib/plural';

/** Covers a panel while AI looks at its description or photo, and counts down. */
export function AiAnalysisOverlay({ subject }: { subject: 'meal' | 'meal photo' | 'recipe' }) {
  // Both hooks stand before the early return, since React needs the same hooks in the same order
  // on each render.
  const isProcessing = useLoggingWithMacrosState((state) => state.aiAnalysisIsProcessing);
  const seconds = useAiAnalysisEstimatedSecondsRemaining();
  if (!isProcessing) return null;
  // Null means that there is no estimate, and the message asks for patience. The strict comparison
  // keeps 0 in the countdown, where a plain truth check would not.
  const message =
    seconds === null
      ? '🤖 AI still needs a bit more time...thanks for your patience!'
      : `✨ AI is working hard to identify the items in your ${subject}!\n\nApprox. ${countOf(seconds, 'second')} remaining...`;
  return (
    <ContentBlockingOverlay
      message={message}
      messageStyle={{ textAlign: 'center' }}
      messageViewStyle={{ marginHorizontal: 40 }}
    />
  );
}
