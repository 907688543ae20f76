/*
 * Draws one message of the chat behind a render boundary whose fallback is nothing. The role picks
 * the path: an assistant's message goes through `Reply`, which adds a header and the feedback
 * panel, and any other role goes straight to `MessageRenderer`. In a reply, the trace id read from
 * the message feeds the feedback hook, and that hook's state ties the header's thumbs to the
 * panel, so a thumb pressed in either place runs the same handler.
 */
import { setStringAsync } from 'expo-clipboard';
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { RenderBoundary } from '@/components/assistant/cards/RenderBoundary';
import { type ChatMessage, getTraceIdFromMessage } from '@/data/assistant/chatMessage';
import { getReplyLength } from '@/data/assistant/keepLongerReply';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

import { AssistantMessageHeader } from './AssistantMessageHeader';
import { type MessageActionsState, MessageRenderer } from './MessageRenderer';
import { TideraGuideFeedbackSection } from './TideraGuideFeedbackSection';
import { useTideraGuideFeedback } from './useTideraGuideFeedback';

interface MessageProps extends MessageActionsState {
  message: ChatMessage;
  isBusy: boolean;
  /** The ids of the meals of which it tells something old, parted by spaces. */
  modifiedLogs: string;
}

async function copy({ parts }: ChatMessage): Promise<void> {
  try {
    // Only text parts are copied, joined with nothing between them: the parts "A", a tool call and
    // "B" end up as "AB".
    await setStringAsync(parts.flatMap((part) => (part.type === 'text' ? [part.text] : [])).join(''));
    Toast.show({ text1: 'Copied' });
  } catch (error) {
    logger.warn('[Message] could not copy', { error });
  }
}

/** A reply under the assistant's name. The panel for feedback opens between the two, beside the buttons that ask for it. */
function Reply({ message, isBusy, modifiedLogs, ...actions }: MessageProps) {
  const styles = createStyles(useTheme());
  // The ids come as one string because `memo` compares props by identity: an equal string passes
  // as unchanged, where a new array or set would redraw the message each time. Here "12 15"
  // becomes a set of "12" and "15", rebuilt only when the string differs.
  const modifiedLogIds = useMemo(() => new Set(modifiedLogs.split(' ')), [modifiedLogs]);
  const traceId = getTraceIdFromMessage(message);
  const feedback = useTideraGuideFeedback(traceId);
  // While the reply is being written, the header waits until `getReplyLength` finds something to
  // count; once it is no longer busy, the header shows in any case.
  return (
    <View style={styles.reply}>
      {(!isBusy || getReplyLength([message]) > 0) && (
        <AssistantMessageHeader
          isBusy={isBusy}
          canProvideFeedback={Boolean(traceId)}
          onCopy={() => void copy(message)}
          onFeedback={feedback.handleThumbPress}
        />
      )}
      <TideraGuideFeedbackSection
        feedback={feedback.feedback}
        isVisible={feedback.isFeedbackVisible}
        onCancel={feedback.handleFeedbackCancel}
        onFeedbackChange={feedback.setFeedback}
        onSubmit={() => void feedback.handleFeedbackSubmit()}
        onThumbSelect={feedback.handleThumbPress}
        selectedThumb={feedback.selectedThumb}
      />
      <MessageRenderer {...actions} isBusy={isBusy} message={message} modifiedLogIds={modifiedLogIds} />
    </View>
  );
}

export const Message = memo(function Message(props: MessageProps) {
  const { id, role } = props.message;
  return (
    <RenderBoundary
      fallback={null}
      logContext={{ messageId: id }}
      resetKey={id}
      warning="[TideraGuide] Message render failed">
      {role === 'assistant' ? <Reply {...props} /> : <MessageRenderer {...props} />}
    </RenderBoundary>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({ reply: { gap: spacing.s } }));
