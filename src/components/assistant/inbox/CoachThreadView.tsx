import { useRef } from 'react';
import { type FlatList, View } from 'react-native';

import { type ConversationMessage, isFromMember } from '@/data/messaging/Conversation';
import { useConversation } from '@/data/messaging/useConversation';
import { useSendMessage } from '@/data/messaging/useSendMessage';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { CoachInput } from './CoachInput';
import { CoachMessage } from './CoachMessage';

const keyOf = ({ id }: ConversationMessage) => id;
const draw = ({ item }: { item: ConversationMessage }) => <CoachMessage message={item} />;

/** A conversation with the care team. */
export function CoachThreadView({ conversationId }: { conversationId: string }) {
  const styles = createStyles(useTheme());
  const list = useRef<FlatList<ConversationMessage>>(null);
  const { data, refetch } = useConversation(conversationId);
  const { mutateAsync: sendMessage } = useSendMessage();

  const messages = data?.messages ?? [];
  const send = async (body: string) => {
    try {
      await sendMessage({ conversationId, body });
      await refetch();
    } catch (error) {
      // Perhaps only the answer was lost. Sent again, the message would be there twice.
      const newMessages = (await refetch()).data?.messages.slice(messages.length) ?? [];
      if (!newMessages.some((message) => isFromMember(message) && message.body === body)) throw error;
    }
  };
  return (
    <View style={styles.thread}>
      {messages.length ? (
        <TideraFlatList
          contentContainerStyle={styles.messages}
          data={messages}
          keyExtractor={keyOf}
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
          ref={list}
          renderItem={draw}
        />
      ) : (
        <View style={styles.empty}>
          <Callout color="secondary">No messages yet. Start the conversation!</Callout>
        </View>
      )}
      <CoachInput onSend={send} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  thread: { flex: 1 },
  messages: { padding: spacing.m },
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: spacing.l },
}));
