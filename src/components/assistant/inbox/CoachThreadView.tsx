/*
 * Shows one care team conversation: the messages from useConversation in a list, or a short text
 * when there are none, with the input below. The input gets the same messages as the list.
 * Whenever the content changes its size the list scrolls to its end, so it opens at the last
 * message and follows those that come after.
 */
import { useRef } from 'react';
import { type FlatList, View } from 'react-native';

import type { ConversationMessage } from '@/data/messaging/Conversation';
import { useConversation } from '@/data/messaging/useConversation';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { CoachInput } from './CoachInput';
import { CoachMessage } from './CoachMessage';

const keyOf = ({ id }: ConversationMessage) => id;
/**
 * Stands outside the component, so the list gets the same function at every render.
 */
const draw = ({ item }: { item: ConversationMessage }) => <CoachMessage message={item} />;

/** A conversation with the care team. */
export function CoachThreadView({ conversationId }: { conversationId: string }) {
  const styles = createStyles(useTheme());
  const list = useRef<FlatList<ConversationMessage>>(null);
  const messages = useConversation(conversationId).data?.messages ?? [];
  // A ref and not state, as setting it must not cause a render. The first scroll jumps, the later
  // ones are animated.
  const wasShown = useRef(false);
  // The list's own way to its end stops short of the room below the last message.
  const toEnd = (_width: number, height: number) => {
    // The whole content height is more than the list can scroll, so it stops at its end: 1200 of
    // content in a window of 500 ends at 700.
    list.current?.scrollToOffset({ offset: height, animated: wasShown.current });
    wasShown.current = true;
  };
  return (
    <View style={styles.thread}>
      {messages.length ? (
        <TideraFlatList
          contentContainerStyle={styles.messages}
          data={messages}
          keyExtractor={keyOf}
          onContentSizeChange={toEnd}
          floatingTabBarPadding={false}
          ref={list}
          renderItem={draw}
        />
      ) : (
        <View style={styles.empty}>
          <Callout color="secondary">No messages yet. Start the conversation!</Callout>
        </View>
      )}
      <CoachInput conversationId={conversationId} messages={messages} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  thread: { flex: 1 },
  messages: { padding: spacing.m },
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: spacing.l },
}));
