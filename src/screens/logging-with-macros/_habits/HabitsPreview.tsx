import { View } from 'react-native';

import { SingleRing } from '@/components/habits/rings/SingleRing';
import { isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { componentsToFlatString, getValueComponents } from '@/data/habit-targets/valueComponents';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';
import type { Macros } from '@/lib/macros/Macros';

import { type HabitPreview, useHabitsPreview } from './useHabitsPreview';

const RING = { size: 30, strokeWidth: 6 };

const write = ({ metric, goal, updatedActual }: HabitPreview) => {
  const value = getValueComponents(updatedActual, metric, { context: 'GENERIC_METRIC_VALUE' });
  const target = getValueComponents(goal, metric, { context: 'GENERIC_GOAL_VALUE' });
  return `${componentsToFlatString(value, true)} / ${componentsToFlatString(target)}`;
};
/** "Total protein" is "Protein" among foods. */
const nameOf = ({ metric }: HabitPreview) => METRIC_NAME_MAPPING[metric].replace('Total ', '');

/** What the meal does to the day's habits. The short ones stand first, so that the rows fill. */
export function HabitsPreview({ previewMacros }: { previewMacros?: Macros }) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  const habits = useHabitsPreview(previewMacros)
    .map((habit) => ({ ...habit, name: nameOf(habit), text: write(habit) }))
    .toSorted((one, other) => one.text.length - other.text.length);
  return (
    <View style={styles.habits}>
      {habits.map(({ metric, goal, updatedActual, name, text }) => (
        <View accessible key={metric} style={styles.habit}>
          <View style={styles.ring}>
            <SingleRing
              {...RING}
              actual={updatedActual}
              goal={goal}
              isDiscrete={false}
              isReversed={isLimitTarget(metric)}
              ringColors={colors.ringColors[metric] ?? colors.ringColors.default}
            />
          </View>
          <View>
            <Footnote color="secondary" fontSize={14} fontWeight="500">
              {text}
            </Footnote>
            <Caption1 color="tertiary" fontSize={12} style={styles.name}>
              {name}
            </Caption1>
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  habits: {
    columnGap: spacing.ml,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: spacing.s,
  },
  habit: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  name: { textTransform: 'capitalize' },
  ring: { height: RING.size, width: RING.size },
}));
