/*
 * Lays out one pressable row: an icon on the left, and beside it a heading line above a
 * description. The heading holds the title, a badge when there is something to count, and a
 * chevron. The row keeps no state of its own; texts, icon and the action of a press come from the
 * caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { NotificationBadge } from '@/design-system/badges/NotificationBadge';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';

interface MoreOptionProps {
  /**
   * Also goes into the id of the pressable: "Labs" gives "more-option-Labs". Rewording a title
   * therefore changes that id, while testID stays as it is.
   */
  title: string;
  description: string;
  icon: ReactNode;
  onPress: () => void;
  /**
   * Counts as 0 when left out. The badge appears only above 0, so a zero is not drawn.
   */
  notificationCount?: number;
  testID?: string;
}

/** A large row that leads to a room of the app. */
export function MoreOption({
  title,
  description,
  icon,
  onPress,
  notificationCount = 0,
  testID,
}: MoreOptionProps) {
  const styles = createStyles(useTheme());
  return (
    <PressableWithHighlight onPress={onPress} pressableId={`more-option-${title}`} testID={testID}>
      <View style={styles.row}>
        <View style={styles.icon}>{icon}</View>
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Title3 style={styles.title}>{title}</Title3>
            {notificationCount > 0 && <NotificationBadge count={notificationCount} size="large" />}
            <ChevronIcon size="extraLarge" style={styles.chevron} />
          </View>
          <Footnote color="tertiary" style={styles.description}>
            {description}
          </Footnote>
        </View>
      </View>
    </PressableWithHighlight>
  );
}

/**
 * The column of texts and the title both take the free width, so long texts wrap and the chevron
 * stays at the right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.m, paddingHorizontal: spacing.m, paddingVertical: spacing.m },
  icon: { height: 30, marginTop: spacing.xxs },
  texts: { flex: 1, gap: spacing.xxs },
  heading: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.xs },
  title: { flex: 1 },
  // It is taller than the first line of the title.
  chevron: { marginVertical: -4 },
  description: { marginRight: spacing.s },
}));
