import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ScrollView as PlainScrollView, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import type { ChatMessage } from '@/data/assistant/chatMessage';
import { getModifiedLogIds } from '@/data/assistant/getModifiedLogIds';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { Message } from './Message';
import type { MessageActionsState } from './MessageRenderer';

/** By then a notice has its place. */
const RENDER_MS = 100;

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

  /** Where the newest question stands, and whether it still has to come to the top. */
  const top = useRef(0);
  const isFollowing = useRef(true);
  const followed = useRef('');
  useEffect(() => {
    isFollowing.current = true;
    if (turn === 0) top.current = 0;
  }, [turn]);
  const stopFollowing = () => {
    isFollowing.current = false;
    return false;
  };
  const follow = () => {
    const place = `${top.current} ${height}`;
    if (!isFollowing.current || !height || place === followed.current) return;
    followed.current = place;
    list.current?.scrollTo({ y: top.current, animated: wasShown.current });
    wasShown.current = true;
  };
  /** A chat that opens does not run past the member. */
  const wasShown = useRef(false);
  useEffect(() => {
    const timer = hasNotice && setTimeout(() => list.current?.scrollToEnd({ animated: true }), RENDER_MS);
    return () => clearTimeout(timer || undefined);
  }, [hasNotice]);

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
      onContentSizeChange={follow}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      ref={list}
      style={styles.list}>
      {messages.length ? (
        <View onStartShouldSetResponderCapture={stopFollowing}>
          {turn > 0 && (
            <View
              onLayout={({ nativeEvent }) => {
                // What was said before can grow for a while.
                top.current = Math.round(nativeEvent.layout.height);
                follow();
              }}
              style={styles.messages}>
              {messages.slice(0, turn).map(draw)}
            </View>
          )}
          <View style={[styles.messages, { minHeight: height }]}>
            {messages.slice(turn).map((message, index) => draw(message, turn + index))}
            {children}
          </View>
        </View>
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
