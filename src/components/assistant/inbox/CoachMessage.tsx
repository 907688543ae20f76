/*
 * Draws one message of a care team thread as a bubble with its time below. The outcome of
 * isFromMember picks the side and the colours: the member's own to the right in those of a filled
 * button, the team's to the left. The body goes through Markdown, and a pressed link goes to
 * useOpenLink. The component is memoized, so a message that stays the same object is not drawn
 * again just because its list is.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Markdown } from '@/components/assistant/chat/Markdown';
import { useOpenLink } from '@/components/assistant/useOpenLink';
import { type ConversationMessage, isFromMember } from '@/data/messaging/Conversation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';

/**
 * Takes milliseconds. The format is fixed to en-US but the time zone is the phone's, so 13:05
 * there reads 1:05 PM.
 */
const timeOf = (timestamp: number) =>
  new Date(timestamp).toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit', hour12: true });

/** One message between the member and the care team. */
export const CoachMessage = memo(function CoachMessage({ message }: { message: ConversationMessage }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const openLink = useOpenLink();
  const isOwn = isFromMember(message);
  return (
    <View style={[styles.message, isOwn && styles.own]}>
      <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.theirBubble]}>
        <Markdown
          color={isOwn ? theme.colors.buttons.filled.text : undefined}
          onLinkPress={openLink}
          text={message.body}
        />
      </View>
      <Caption2 color="tertiary">{timeOf(message.timestamp)}</Caption2>
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  message: { alignItems: 'flex-start', gap: spacing.xs, paddingBottom: spacing.m },
  own: { alignItems: 'flex-end' },
  bubble: {
    borderRadius: borderRadii.lgxl,
    maxWidth: '85%',
    paddingHorizontal: spacing.m,
    paddingVertical: 10,
  },
  ownBubble: { backgroundColor: colors.buttons.filled.background, borderBottomRightRadius: borderRadii.s },
  theirBubble: {
    backgroundColor: dark ? colors.background.tertiary : colors.background.glass,
    borderBottomLeftRadius: borderRadii.s,
  },
}));
