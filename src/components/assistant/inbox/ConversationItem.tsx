/*
 * Draws one conversation as a pressable row and, when the parent passes onToggleArchive, wraps it
 * in a swipe that uncovers an archive button on the right. The row keeps no state of its own about
 * the conversation: it reads userState, hands the id and the wanted state to the parent, and looks
 * different once a changed conversation comes in. The drag goes as a shared value from the
 * swipeable into the button's animated style, so the button grows with the finger without new
 * renders.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { Conversation } from '@/data/messaging/Conversation';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption2Strong } from '@/design-system/typography/Caption2Strong';
import { Footnote } from '@/design-system/typography/Footnote';

import { ageOf } from './ageOf';
import { previewOf } from './previewOf';

/**
 * One number for three things that belong together: the button's width, the drag at which it is
 * fully shown, and the threshold of the swipe.
 */
const ACTION_WIDTH = 72;

interface ConversationItemProps {
  conversation: Conversation;
  onPress: () => void;
  /** Without it the row cannot be swiped. */
  onToggleArchive?: (conversationId: string, archived: boolean) => void;
}

interface ArchiveActionProps {
  isArchived: boolean;
  /** How far the row has been dragged, to the left with a minus. */
  drag: SharedValue<number>;
  onPress: () => void;
}

/**
 * The button beside the swiped row. Label and icon tell what a press will do and not how things
 * stand, so an archived conversation offers 'Unarchive'.
 */
function ArchiveAction({ isArchived, drag, onPress }: ArchiveActionProps) {
  const styles = createStyles(useTheme());
  const label = isArchived ? 'Unarchive' : 'Archive';
  const follow = useAnimatedStyle(() => {
    // The drag to the left is negative, hence the abs, and the min stops the growth once the row
    // is dragged past the button. A drag of -36 gives 36 / 72 = 0.5, which is half the size at an
    // opacity of 0.4; from -72 on both are 1.
    const shown = Math.min(1, Math.abs(drag.get()) / ACTION_WIDTH);
    return {
      opacity: interpolate(shown, [0, 0.5, 1], [0, 0.4, 1]),
      transform: [{ scale: shown }],
    };
  });
  return (
    <OpacityButton
      accessibilityLabel={label}
      containerStyle={[styles.action, isArchived && styles.unarchive]}
      onPress={onPress}>
      <Animated.View style={[styles.actionContent, follow]}>
        <TideraIcon name={isArchived ? 'unarchive' : 'archive'} size={22} style={styles.actionText} />
        <Caption1 fontWeight="600" style={styles.actionText}>
          {label}
        </Caption1>
      </Animated.View>
    </OpacityButton>
  );
}

/** A conversation in the list: what it is about, and what was written last. A swipe puts it away. */
export function ConversationItem({ conversation, onPress, onToggleArchive }: ConversationItemProps) {
  const styles = createStyles(useTheme());
  // Lets toggle close the row. It stays null when the row cannot be swiped, as no swipeable is
  // drawn then.
  const row = useRef<SwipeableMethods>(null);
  // Without a lastMessage the age counts from updatedAt, and the preview gives way to a fixed
  // text.
  const { id, title, userState, updatedAt, lastMessage } = conversation;
  const isUnread = userState === 'unread';
  const isArchived = userState === 'archived';
  // Spread after the color prop below, so an unread row overrides 'tertiary' and 'secondary'.
  // Otherwise it is false, and spreading false adds nothing.
  const strong = isUnread && ({ color: 'primary', fontWeight: '500' } as const);

  const content = (
    <PressableWithHighlight onPress={onPress} pressableId={`inbox.conversation.${id}`} style={styles.ground}>
      <View style={[styles.row, isUnread && styles.unread]}>
        <View style={styles.top}>
          {isUnread && <View accessibilityLabel="Unread" style={styles.dot} />}
          <Callout fontWeight={isUnread ? '700' : '500'} numberOfLines={1} style={styles.title}>
            {title || 'Untitled Conversation'}
          </Callout>
          <Caption1 color="tertiary" {...strong}>
            {ageOf(lastMessage?.timestamp ?? updatedAt)}
          </Caption1>
        </View>
        {isArchived && (
          <Caption2Strong color="warning" style={styles.archived}>
            Archived
          </Caption2Strong>
        )}
        <Footnote color="secondary" numberOfLines={1} {...strong}>
          {lastMessage?.body ? previewOf(lastMessage.body) : 'No messages yet'}
        </Footnote>
      </View>
    </PressableWithHighlight>
  );
  // The hooks stand above this return, because it depends on a prop and hooks must run in the same
  // order at every render.
  if (!onToggleArchive) return content;
  // Closes the row first, so it does not stay open if the conversation remains in the list. The
  // second argument is the state to reach: an archived conversation sends false.
  const toggle = () => {
    row.current?.close();
    onToggleArchive(id, !isArchived);
  };
  return (
    <ReanimatedSwipeable
      friction={2}
      overshootFriction={8}
      ref={row}
      renderRightActions={(_progress, drag) => (
        <ArchiveAction drag={drag} isArchived={isArchived} onPress={toggle} />
      )}
      rightThreshold={ACTION_WIDTH}>
      {content}
    </ReanimatedSwipeable>
  );
}

/**
 * The unread tint appends an opacity to the colour as text, so colors.text.interactive has to be a
 * hex colour without an opacity of its own.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  ground: { backgroundColor: colors.background.secondary },
  row: { gap: spacing.xs, justifyContent: 'center', minHeight: 68, padding: spacing.m },
  unread: {
    backgroundColor: colors.text.interactive + (dark ? HexOpacity.percent12 : HexOpacity.percent5),
  },
  top: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  dot: { backgroundColor: colors.text.interactive, borderRadius: 4, height: 8, width: 8 },
  title: { flex: 1 },
  archived: {
    alignSelf: 'flex-start',
    backgroundColor: colors.background.warning,
    borderRadius: borderRadii.s,
    overflow: 'hidden',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
  },
  action: {
    backgroundColor: dark ? colors.background.quaternary : colors.text.tertiary,
    justifyContent: 'center',
    width: ACTION_WIDTH,
  },
  unarchive: { backgroundColor: colors.text.accent },
  actionContent: { alignItems: 'center', gap: spacing.xs },
  actionText: { color: colors.white },
}));
