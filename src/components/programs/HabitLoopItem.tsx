/*
 * Draws one row of the habit list: a dot in the metric's colour, the title, the progress text and
 * a circle that is checked once the habit is met. The row computes nothing about the habit;
 * HabitLoopsSection passes in finished values and decides whether it can be pressed.
 */
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ListItem } from '@/design-system/lists/ListItem';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

interface HabitLoopItemProps {
  metric: SupportedTargetMetricType;
  title: string;
  /**
   * Ready-made text, shown as it comes and also read aloud. A title of "Steps" with "5 of 10" is
   * announced as "Steps, 5 of 10", with ", done" added when complete.
   */
  progress: string;
  isComplete: boolean;
  /** Without it the row only tells. */
  onPress?: () => void;
}

/** A habit with how far it is met. */
export function HabitLoopItem({ metric, title, progress, isComplete, onPress }: HabitLoopItemProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <ListItem
      accessibilityLabel={`${title}, ${progress}${isComplete ? ', done' : ''}`}
      buttonId={`habitLoop.${metric}`}
      contentStyle={styles.row}
      onPress={onPress}
      RightComponent={onPress ? <TideraIcon color="secondary" name="chevron-right" size="small" /> : null}>
      <View style={[styles.dot, { backgroundColor: getHabitMetricPrimaryColor(metric, theme) }]} />
      <FootnoteStrong style={styles.title}>{title}</FootnoteStrong>
      <FootnoteStrong color="secondary">{progress}</FootnoteStrong>
      <TideraCommunityIcon
        color={isComplete ? 'interactiveTint' : 'tertiary'}
        name={isComplete ? 'check-circle' : 'circle-outline'}
        size={24}
      />
    </ListItem>
  );
}

/**
 * The title takes the free width, which pushes the progress text and the circle to the right edge.
 * The dot's radius is half its side, so it is round.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { gap: spacing.s, minHeight: 48, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  dot: { borderRadius: 4, height: 8, width: 8 },
  title: { flex: 1 },
}));
