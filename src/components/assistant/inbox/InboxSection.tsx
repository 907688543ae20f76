/*
 * Draws one block of the inbox: the header it is given, the conversations below it, and a foot or
 * an empty text where needed. It neither sorts nor filters, so the order of the array decides
 * which conversations are seen first. Taps and archiving go up to the caller, and the only state
 * kept here is whether the whole list is shown.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { Conversation } from '@/data/messaging/Conversation';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import { ConversationItem } from './ConversationItem';

/**
 * A longer list is cut to this many until the button in the foot is pressed.
 */
const SHOWN_AT_FIRST = 5;

interface InboxSectionProps {
  header: ReactNode;
  conversations: Conversation[];
  /** Stands there when the section has no conversation. */
  emptyText: string;
  onOpen: (conversation: Conversation) => void;
  /**
   * Handed to the items as it is, while onOpen is wrapped so that it gets the whole conversation.
   */
  onToggleArchive: (conversationId: string, archived: boolean) => void;
}

/** The conversations with one partner, the newest ones until the member asks for all. */
export function InboxSection({
  header,
  conversations,
  emptyText,
  onOpen,
  onToggleArchive,
}: InboxSectionProps) {
  const styles = createStyles(useTheme());
  // Nothing here sets it back, so the list stays open until the section is unmounted.
  const [showsAll, setShowsAll] = useState(false);
  // Seven conversations give five items and a button "Show all 7". With five or fewer, slice
  // returns them all, the lengths are equal and the button is not drawn.
  const shown = showsAll ? conversations : conversations.slice(0, SHOWN_AT_FIRST);
  return (
    <View style={styles.section}>
      {header}
      <Separated>
        {shown.map((conversation) => (
          <ConversationItem
            conversation={conversation}
            key={conversation.id}
            onPress={() => onOpen(conversation)}
            onToggleArchive={onToggleArchive}
          />
        ))}
      </Separated>
      {!conversations.length && (
        <Footnote color="tertiary" style={styles.empty}>
          {emptyText}
        </Footnote>
      )}
      {shown.length < conversations.length && (
        <View style={styles.foot}>
          <InlineTextButton
            buttonId="inbox.showAll"
            label={`Show all ${conversations.length}`}
            onPress={() => setShowsAll(true)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The hidden overflow keeps the items and the header within the rounded corners. In the dark theme
 * the block has no border and stands out by its background.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  section: {
    backgroundColor: colors.background.secondary,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lgxl,
    borderWidth: dark ? 0 : 1,
    overflow: 'hidden',
  },
  empty: { padding: spacing.l, textAlign: 'center' },
  foot: {
    alignItems: 'flex-end',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: spacing.m,
  },
}));
