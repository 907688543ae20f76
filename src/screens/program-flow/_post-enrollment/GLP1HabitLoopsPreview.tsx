/*
 * Shows three sample progress rings above a legend that explains the habits. The fill of each ring
 * is a fixed number, while the colours of rings and legend dots are looked up by the same metric
 * keys, so that a row can be matched to its ring.
 */
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { PreviewRings } from '@/components/habits/rings/PreviewRings';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

/**
 * Sets both the size of the rings and the height of the box around them; the two have to agree.
 */
const SIZE = 120;
/**
 * The legend follows this order. The rings are listed by hand further down in the same order, so a
 * new or moved habit has to be changed in both places. `as const` keeps each metric a literal
 * type, which `ring` needs to index the theme's ring colours.
 */
const ROWS = [
  { metric: 'total_protein', title: 'Protein', description: 'Protect your muscle while you lose fat' },
  { metric: 'total_fiber', title: 'Fiber', description: 'Support digestion and steadier glucose' },
  {
    metric: 'exercise_duration',
    title: 'Resistance training',
    description: 'Preserve strength and metabolic health',
  },
] as const;

/** The program's three habit loops, on a good day. */
export function GLP1HabitLoopsPreview() {
  const theme = useTheme();
  const styles = createStyles(theme);
  // With a goal of 100, `actual` reads as a percentage: 70 fills 70% of the protein ring.
  const ring = (metric: (typeof ROWS)[number]['metric'], actual: number) => ({
    actual,
    goal: 100,
    isDiscrete: false,
    isReversed: false,
    ringColors: theme.colors.ringColors[metric],
  });
  return (
    <View style={styles.preview} testID="glp1PostEnrollment.habitLoopsPreview">
      <View style={styles.rings}>
        <PreviewRings
          rings={[ring('total_protein', 70), ring('total_fiber', 55), ring('exercise_duration', 80)]}
          size={SIZE}
        />
      </View>
      <View style={styles.legend}>
        {ROWS.map(({ description, metric, title }) => (
          <View key={metric} style={styles.row}>
            <View style={[styles.dot, { backgroundColor: getHabitMetricPrimaryColor(metric, theme) }]} />
            <View style={styles.texts}>
              <Callout>{title}</Callout>
              <Footnote color="secondary">{description}</Footnote>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  preview: { gap: spacing.m, width: '100%' },
  rings: { alignItems: 'center', height: SIZE, justifyContent: 'center' },
  legend: { gap: spacing.s },
  row: { flexDirection: 'row', gap: spacing.s },
  dot: { borderRadius: 4, height: 8, marginTop: 6, width: 8 },
  texts: { flex: 1 },
}));
