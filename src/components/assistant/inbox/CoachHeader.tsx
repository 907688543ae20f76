/*
 * Fills SectionHeader for the care team's conversations and adds a pill with the unread count that
 * the parent passes in. At zero, which is also the default, there is no pill.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { TideraText } from '@/design-system/typography/TideraText';

import { SectionHeader } from './SectionHeader';

/** Heads the conversations with the care team, and counts the unread ones. */
export function CoachHeader({ unreadCount = 0 }: { unreadCount?: number }) {
  const styles = createStyles(useTheme());
  return (
    <SectionHeader icon={<TideraText>🤝</TideraText>} subtitle="Messages from your team" title="Team Inbox">
      {unreadCount > 0 && (
        <View accessibilityLabel={`${unreadCount} unread`} style={styles.pill}>
          <Caption1Strong style={styles.count}>{unreadCount}</Caption1Strong>
        </View>
      )}
    </SectionHeader>
  );
}

/**
 * At the least height of 22 a radius of 11 makes the ends half circles; a longer number widens the
 * pill past minWidth and keeps them round.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.text.accent,
    borderRadius: 11,
    justifyContent: 'center',
    minHeight: 22,
    minWidth: 22,
    paddingHorizontal: spacing.s,
  },
  count: { color: dark ? colors.background.primary : colors.white },
}));
