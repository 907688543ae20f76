import { type ReactNode, useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView as PlainScrollView } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { Message } from './Message';
import type { MessageActionsState } from './MessageRenderer';

/** So far from its end the list still counts as read to the end. */
const NEAR_END = 80;

interface MessageListProps extends MessageActionsState {
  messages: ChatMessage[];
  isBusy: boolean;
  /** Stands below the last message. */
  children?: ReactNode;
  /** Takes the place of the messages as long as there are none. */
  empty?: ReactNode;
}

/** A chat from its first message on. It follows the newest text until the member scrolls back. */
export function MessageList({ messages, isBusy, children, empty, ...actions }: MessageListProps) {
  const styles = createStyles(useTheme());
  const list = useRef<PlainScrollView>(null);
  const follows = useRef(true);
  const questions = messages.filter(({ role }) => role === 'user').length;
  useEffect(() => {
    follows.current = true;
  }, [questions]);

  const watch = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    follows.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR_END;
  };
  return (
    <ScrollView
      contentContainerStyle={[styles.content, !messages.length && styles.empty]}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => {
        if (follows.current && messages.length) list.current?.scrollToEnd({ animated: true });
      }}
      onScroll={watch}
      ref={list}
      scrollEventThrottle={32}
      style={styles.list}>
      {!messages.length && empty}
      {messages.map((message, index) => (
        <Message
          {...actions}
          isBusy={isBusy && index === messages.length - 1}
          key={message.id}
          message={message}
        />
      ))}
      {children}
    </ScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { flex: 1 },
  content: { gap: spacing.l, paddingVertical: spacing.m },
  empty: { flexGrow: 1, justifyContent: 'center' },
}));
