/*
 * Lays out the top row of the chat: emblem, name, beta badge, menu and close button. It holds no
 * state and decides nothing; closing goes to onClose, and the remaining props pass untouched to
 * the menu, which works out its own entries from them.
 */
import { View } from 'react-native';

import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

import { AssistantEmblem } from './AssistantEmblem';
import { BetaBadge } from './BetaBadge';
import { ConversationalHeaderMenu, type ConversationalHeaderMenuProps } from './ConversationalHeaderMenu';

/**
 * Leaves out children, so the menu here is opened by its default three dots.
 */
interface ConversationalHeaderProps extends Omit<ConversationalHeaderMenuProps, 'children'> {
  onClose: () => void;
}

/** The head of the chat with the assistant. */
export function ConversationalHeader({ onClose, ...menu }: ConversationalHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <AssistantEmblem patternId="headerIconGrain" />
      <Headline accessibilityRole="header" style={styles.title}>
        Quorvi
      </Headline>
      <BetaBadge />
      <ConversationalHeaderMenu {...menu} />
      <GlassCloseButton buttonId="quorvi.close" diameter={40} iconSize={24} onPress={onClose} />
    </View>
  );
}

/**
 * The title's flex of 1 takes up the spare width and so pushes the badge, the menu and the close
 * button to the far end of the row.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.sm,
  },
  title: { flex: 1 },
}));
