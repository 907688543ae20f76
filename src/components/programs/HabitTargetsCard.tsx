/*
 * Lists habits with their target values in a card, one row for each. The raw metric and number
 * become text through the shared name table and describeTarget, so the wording stays with the
 * habit data and not with this card. Whether the rows react to a press depends on the caller
 * giving a handler.
 */
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { describeTarget } from '@/data/habit-targets/describeTarget';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import type { HabitTargetValue } from '@/data/habit-targets/listTargets';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { ListItem } from '@/design-system/lists/ListItem';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';

import { createProgramCardStyles } from './createProgramCardStyles';

interface HabitTargetsCardProps {
  /**
   * The metric serves as the React key and as part of the button id, so a metric may appear once
   * in the list.
   */
  habits: readonly HabitTargetValue[];
  /** Lets the member change a target. */
  onPressHabit?: (metric: SupportedTargetMetricType) => void;
}

/** Habits with what they should reach. */
export function HabitTargetsCard({ habits, onPressHabit }: HabitTargetsCardProps) {
  // The theme is needed whole, since the dot's colour is worked out from the metric and the theme
  // for each row.
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <CardGroup style={createProgramCardStyles(theme).card}>
      {habits.map(({ metricType, targetValue }) => (
        <ListItem
          buttonId={`programHabit.${metricType}`}
          contentStyle={styles.row}
          hideChevron={!onPressHabit}
          key={metricType}
          onPress={onPressHabit && (() => onPressHabit(metricType))}>
          <View style={[styles.dot, { backgroundColor: getHabitMetricPrimaryColor(metricType, theme) }]} />
          <Body style={styles.name}>{METRIC_NAME_MAPPING[metricType]}</Body>
          <Callout color="secondary">{describeTarget(metricType, targetValue)}</Callout>
        </ListItem>
      ))}
    </CardGroup>
  );
}

/**
 * The name takes the free width and the target keeps to the right. A dot of 10 with a radius of 5
 * is a circle.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { gap: spacing.sm, minHeight: 52, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  dot: { borderRadius: 5, height: 10, width: 10 },
  name: { flex: 1 },
}));
