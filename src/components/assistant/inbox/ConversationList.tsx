/*
 * Loads the conversations for a filter and a search text and lays them out in one scroll view,
 * split by isWithAssistant into two sections. The typed text passes a debounce before it reaches
 * the query. The unread count in the team's header comes from a hook of its own and not from the
 * listed data, so a filter or a search does not have to match it. Archiving runs through a
 * mutation shared by both sections.
 */
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import type { ConversationFilter } from '@/data/gql/enums';
import { type Conversation, isWithAssistant } from '@/data/messaging/Conversation';
import { useConversations } from '@/data/messaging/useConversations';
import { useSetConversationArchived } from '@/data/messaging/useSetConversationArchived';
import { useUnreadConversationsBadge } from '@/data/messaging/useUnreadConversationsBadge';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Footnote } from '@/design-system/typography/Footnote';
import { useDebounce } from '@/lib/hooks/useDebounce';

import { ChatAgentHeader } from './ChatAgentHeader';
import { CoachHeader } from './CoachHeader';
import { InboxSection } from './InboxSection';

/**
 * Typing 'x', 'xy' and 'xyz' with shorter gaps than this asks once, for 'xyz'.
 */
const PAUSE_MS = 300;

interface ConversationListProps {
  filter: ConversationFilter;
  searchQuery: string;
  /** Leaves out the care team. */
  onlyAssistant?: boolean;
  onOpen: (conversation: Conversation) => void;
  onCompose: () => void;
}

/**
 * The search goes before the filter: a text typed among the archived ones gives 'Nothing found'.
 * Spaces alone count as no search here, and the section's own text comes last.
 */
const describeNothing = (filter: ConversationFilter, searchQuery: string, otherwise: string) =>
  searchQuery.trim()
    ? `Nothing found for "${searchQuery.trim()}"`
    : filter === 'archived'
      ? 'Nothing archived'
      : otherwise;

/** The member's conversations: those with the care team, then those with the assistant. A search waits for a pause. */
export function ConversationList({
  filter,
  searchQuery: typed,
  onlyAssistant = false,
  onOpen,
  onCompose,
}: ConversationListProps) {
  const styles = createStyles(useTheme());
  const settled = useDebounce(typed, PAUSE_MS);
  // An empty field wins at once, as '' && settled is '', so clearing a search does not wait for
  // the pause. With text in the field the settled value counts, which may still be an earlier one.
  const searchQuery = typed && settled;
  const { data, isLoading, isError, refetch } = useConversations(filter, searchQuery);
  const { teamUnreadCount } = useUnreadConversationsBadge();
  // mutateAsync and not mutate, because toastIfFails needs the promise to learn of a failure.
  const { mutateAsync: setArchived } = useSetConversationArchived();

  if (isLoading)
    return (
      <View style={styles.loading}>
        <LoadingIndicator style={styles.spinner} />
        <Footnote color="secondary">Loading conversations...</Footnote>
      </View>
    );
  // Only when there is nothing to show: if a later load fails, the conversations already there
  // stay on the screen.
  if (isError && !data.length)
    return (
      <ScreenNotice
        button={{ buttonId: 'inbox.retry', title: 'Try again', onPress: () => void refetch() }}
        message="Check your connection and try again."
        title="Your conversations could not be loaded"
      />
    );

  const toggleArchive = (conversationId: string, archived: boolean) =>
    toastIfFails(setArchived({ conversationId, archived }), 'That did not work. Please try again.');
  const section = { onOpen, onToggleArchive: toggleArchive };
  return (
    <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
      {!onlyAssistant && (
        <InboxSection
          {...section}
          conversations={data.filter((conversation) => !isWithAssistant(conversation))}
          emptyText={describeNothing(filter, searchQuery, 'Your care team writes to you here')}
          header={<CoachHeader unreadCount={teamUnreadCount} />}
        />
      )}
      <InboxSection
        {...section}
        conversations={data.filter(isWithAssistant)}
        emptyText={describeNothing(filter, searchQuery, 'Your chats with Quorvi are kept here')}
        header={<ChatAgentHeader onCompose={onCompose} />}
      />
    </ScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m, paddingBottom: spacing.xl },
  loading: { alignItems: 'center', flex: 1, gap: spacing.sm, justifyContent: 'center' },
  spinner: { flex: 0 },
}));
