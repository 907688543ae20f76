/*
 * Offers two pressable rows, a prominent one to log a symptom and a quieter one to open the
 * history. Both only forward the press to a callback from the card, and neither depends on a
 * summary, so the section looks the same while streaks are loading or have failed to load.
 */
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';

interface SymptomSectionProps {
  onLogSymptom: () => void;
  onViewSymptomHistory: () => void;
}

/**
 * Shown under the title and also spoken as the start of the hint. It has no full stop because the
 * hint adds one.
 */
const SUBTITLE = 'Track how you’re feeling at any time';

/** The ways to the member's symptoms. They have no streak: nobody should feel unwell on a schedule. */
export function SymptomSection({ onLogSymptom, onViewSymptomHistory }: SymptomSectionProps) {
  // Needed beyond the styles: the highlight of the first row takes its colour directly from the
  // theme. The history row passes none and uses the default of the component.
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View>
      <PressableWithHighlight
        accessibilityHint={`${SUBTITLE}. Symptoms aren’t part of your streaks.`}
        accessibilityLabel="Log a symptom"
        highlightColor={theme.colors.background.accent}
        onPress={onLogSymptom}
        pressableId="glp1Adherence.logSymptom"
        style={styles.log}
        testID="glp1-adherence-log-symptom">
        <View style={styles.row}>
          <TideraCommunityIcon color="accentTint" name="pulse" size={18} />
          <View style={styles.texts}>
            <Callout>Log a symptom</Callout>
            <Caption1 color="secondary">{SUBTITLE}</Caption1>
          </View>
          <TideraCommunityIcon color="tertiary" name="chevron-right" size={22} />
        </View>
      </PressableWithHighlight>
      <PressableWithHighlight
        accessibilityLabel="View symptom history"
        onPress={onViewSymptomHistory}
        pressableId="glp1Adherence.viewSymptomHistory"
        style={styles.history}
        testID="glp1-adherence-view-symptom-history">
        <View style={[styles.row, styles.historyRow]}>
          <Footnote color="secondary" style={styles.texts}>
            View symptom history
          </Footnote>
          <TideraCommunityIcon color="tertiary" name="chevron-right" size={18} />
        </View>
      </PressableWithHighlight>
    </View>
  );
}

/**
 * Both pressables hide their overflow so that the highlight is clipped to the rounded corners. The
 * history row combines two styles, and historyRow must come after row in the array: its minimum
 * height of 44 then replaces the 56, while padding and alignment are kept.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  log: { backgroundColor: colors.background.accent, borderRadius: borderRadii.mdxl, overflow: 'hidden' },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1 },
  history: { borderRadius: borderRadii.mdxl, overflow: 'hidden' },
  historyRow: { minHeight: 44 },
}));
