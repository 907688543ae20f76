import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ScrollView as PlainScrollView, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { getModifiedLogIds } from '@/data/assistant/getModifiedLogIds';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { Message } from './Message';
import type { MessageActionsState } from './MessageRenderer';

interface MessageListProps extends MessageActionsState {
  messages: ChatMessage[];
  isBusy: boolean;
  /** Below the last message stands something that the member has to see. */
  hasNotice: boolean;
  /** Stands below the last message. */
  children?: ReactNode;
  /** Takes the place of the messages as long as there are none. */
  empty?: ReactNode;
}

/**
 * A chat from its first message on. The newest question stands at the top with its answer below it, which stays where
 * it is while it grows, so that it can be read from its beginning.
 */
export function MessageList({ messages, isBusy, hasNotice, children, empty, ...actions }: MessageListProps) {
  const styles = createStyles(useTheme());
  const list = useRef<PlainScrollView>(null);
  const [height, setHeight] = useState(0);
  const lastQuestion = messages.findLastIndex(({ role }) => role === 'user');
  const turn = Math.max(0, lastQuestion);

  const shouldScroll = useRef(false);
  const toEnd = () => {
    if (shouldScroll.current) list.current?.scrollToEnd({ animated: true });
    shouldScroll.current = false;
  };
  useEffect(() => {
    shouldScroll.current = true;
    // The list may have its new size already.
    const timer = setTimeout(toEnd, 100);
    return () => clearTimeout(timer);
  }, [lastQuestion, hasNotice]);

  const modifiedLogIds = getModifiedLogIds(messages);
  const draw = (message: ChatMessage, index: number) => (
    <Message
      {...actions}
      isBusy={isBusy && index === messages.length - 1}
      key={message.id}
      message={message}
      modifiedLogs={modifiedLogIds[index]?.join(' ') ?? ''}
    />
  );
  return (
    <ScrollView
      contentContainerStyle={!messages.length && styles.empty}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={toEnd}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      ref={list}
      style={styles.list}>
      {messages.length ? (
        <>
          {turn > 0 && <View style={styles.messages}>{messages.slice(0, turn).map(draw)}</View>}
          <View style={[styles.messages, { minHeight: height }]}>
            {messages.slice(turn).map((message, index) => draw(message, turn + index))}
            {children}
          </View>
        </>
      ) : (
        empty
      )}
    </ScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { flex: 1 },
  messages: { gap: spacing.l, paddingVertical: spacing.m },
  empty: { flexGrow: 1, justifyContent: 'center' },
}));
