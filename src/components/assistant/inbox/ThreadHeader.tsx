/*
 * Draws the bar over an open conversation: a way back on the left, the title in the middle, and
 * buttons for size and closing on the right. It keeps no state. Each press goes to the caller, who
 * also says whether the window is large at the moment.
 */
import { View } from 'react-native';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';

/**
 * ThreadView builds its own props from these, without the title, which it works out itself. A new
 * required prop here is required there, too.
 */
export interface ThreadHeaderProps {
  title: string;
  onBack: () => void;
  /**
   * Also read out as "Back to ..." by a screen reader, so it should name the place that onBack
   * leads to. An undefined value falls back to "Inbox".
   */
  backLabel?: string;
  onClose: () => void;
  /**
   * Picks the icon and the spoken label for what the next press will do: "Make smaller" while it
   * is true.
   */
  isMaximized: boolean;
  onToggleMaximize: () => void;
}

/** The head of one conversation. */
export function ThreadHeader({
  title,
  onBack,
  backLabel = 'Inbox',
  onClose,
  isMaximized,
  onToggleMaximize,
}: ThreadHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <OpacityButton
        accessibilityLabel={`Back to ${backLabel}`}
        buttonId="thread.back"
        containerStyle={styles.side}
        hitSlop={8}
        onPress={onBack}
        style={styles.back}>
        <TideraIcon color="primary" name="chevron-left" />
        <Callout>{backLabel}</Callout>
      </OpacityButton>
      <Title3 accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Title3>
      <View style={[styles.side, styles.actions]}>
        <IconOpacityButton
          accessibilityLabel={isMaximized ? 'Make smaller' : 'Make larger'}
          buttonId="thread.toggleMaximize"
          hitSlop={8}
          name={isMaximized ? 'expand-more' : 'expand-less'}
          onPress={onToggleMaximize}
        />
        <IconOpacityButton
          accessibilityLabel="Close"
          buttonId="thread.close"
          hitSlop={8}
          name="close"
          onPress={onClose}
        />
      </View>
    </View>
  );
}

/**
 * Sides with flex 1 around a title with flex 2 keep the title in the middle, whatever the length
 * of the back label. The negative margin takes back part of the row's padding, so the chevron
 * stands nearer to the edge.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: 60,
    paddingHorizontal: spacing.m,
  },
  side: { flex: 1 },
  back: { alignItems: 'center', flexDirection: 'row', marginLeft: -spacing.s, minHeight: 44 },
  title: { flex: 2, textAlign: 'center' },
  actions: { flexDirection: 'row', gap: spacing.m, justifyContent: 'flex-end' },
}));
