/*
 * Frames the app's own macro summary around fixed numbers, with a title above and a note below.
 * The numbers fit together and should be changed together: 130 protein and 175 carbs at 4 calories
 * each and 70 fat at 9 give 520 + 700 + 630 = 1850. Added sugar (12) likewise stays within sugar
 * (45).
 */
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';

/** A day's worth. */
const SAMPLE_MACROS = {
  calories: 1850,
  protein: 130,
  fat: 70,
  carbs: 175,
  fiber: 30,
  sugar: 45,
  sugarAdded: 12,
  saturatedFat: 20,
  transFat: 1,
  cholesterol: 270,
  sodium: 1900,
  potassium: 3400,
};

/** Shows how Today sums up what was eaten, and says that it is an example. */
export function SampleMacros() {
  const styles = createStyles(useTheme());
  return (
    <GlassBorder borderRadius={24} style={styles.frame}>
      <Subhead style={styles.title}>Today’s macronutrients</Subhead>
      <View style={styles.summary}>
        <MacrosSummary macros={SAMPLE_MACROS} type="tiled" />
      </View>
      <Footnote color="tertiary" style={styles.note}>
        Sample data shown above
      </Footnote>
    </GlassBorder>
  );
}

/**
 * The negative side margin makes the frame wider than its parent's content by spacing.s on each
 * side, which leaves the tiles more room.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  frame: {
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    marginHorizontal: -spacing.s,
  },
  title: { paddingBottom: spacing.xs, paddingHorizontal: spacing.m, paddingTop: spacing.m },
  summary: { padding: spacing.s },
  note: { paddingBottom: spacing.s, textAlign: 'center' },
}));
