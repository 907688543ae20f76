/*
 * Draws the habits as a centred row that wraps, each with a small ring beside its amount and name.
 * Every entry reports its laid-out width to useNarrowestFirst, which hands the items back in
 * ascending order of width, so a layout can lead to another render in a new order. Colours and
 * spacing come from the theme.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { SingleRing } from '@/components/habits/rings/SingleRing';
import { isLimitTarget } from '@/data/habit-targets/habitMetrics';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';

import { formatHabitPreview, type HabitPreview, MACRO_HABITS } from './habitPreview';
import { useNarrowestFirst } from './useNarrowestFirst';

/**
 * Spread into the ring as props; the size also sets the box around it in the styles, so the two
 * stay equal.
 */
const RING = { size: 30, strokeWidth: 6 };

interface HabitPreviewViewProps {
  /**
   * An empty list draws nothing, and Habits with its measuring hook is not mounted.
   */
  items: readonly HabitPreview[];
  style?: StyleProp<ViewStyle>;
}

/** Each habit with its ring. */
export const StandardHabitPreviewView = ({ items, style }: HabitPreviewViewProps) =>
  items.length > 0 && <Habits items={items} style={style} />;

/**
 * The metric identifies an entry both for React and among the measured widths, so it may stand
 * only once in the items; a duplicate would overwrite the width of the first.
 */
const keyOf = ({ metric }: HabitPreview) => metric;

/** The short ones stand first, so that the rows fill. */
function Habits({ items, style }: HabitPreviewViewProps) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  // Widths not yet measured count as 0, and the sort is stable, so the first render keeps the
  // order of the items.
  const { measure, sorted } = useNarrowestFirst(items, keyOf);
  return (
    <View style={[styles.habits, style]}>
      {sorted.map((item) => (
        <View accessible key={item.metric} onLayout={measure(item)} style={styles.habit}>
          <View style={styles.ring}>
            <SingleRing
              {...RING}
              actual={item.updatedActual}
              goal={item.goal}
              isDiscrete={false}
              isReversed={isLimitTarget(item.metric)}
              ringColors={colors.ringColors[item.metric] ?? colors.ringColors.default}
            />
          </View>
          <View>
            <Footnote color="secondary" fontSize={14} fontWeight="500">
              {formatHabitPreview(item)}
            </Footnote>
            <Caption1 color="tertiary" fontSize={12} style={styles.name}>
              {MACRO_HABITS[item.metric].name}
            </Caption1>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The ring inside its box is positioned absolutely and takes up no room, so without the fixed
 * height and width the text would lie over it.
 */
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
