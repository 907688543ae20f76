/*
 * Draws a card with two equal halves and a slanted line between them. The left half sums up the
 * reference zone and can't be pressed. The right half is a button as a whole, and holds either a
 * plus sign or the summary of the chosen zone. Both summaries come from ZoneSummary, so the two
 * sides look alike; what a press does is left to the parent.
 */
import { View } from 'react-native';
import { Polygon, Svg } from 'react-native-svg';

import { ZoneOrEntryScore } from '@/components/zones/ZoneOrEntryScore';
import { getFormattedNoteForEntry } from '@/data/entries/getFormattedNoteForEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Card } from '@/design-system/cards/Card';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

/**
 * Used as a negative slice, which takes entries from the end: of a, b and c it shows b and c. A
 * single entry is shown alone, and a zone without entries gets no labels.
 */
const MOST_LABELS = 2;
/**
 * Equals the width of the divider's view box, so one unit across is one point on screen.
 */
const SEAM = 20;

interface ZoneComparisonProps {
  referenceZone: UiZone;
  /**
   * Null as long as nothing is chosen; this decides both the content and the spoken label of the
   * right half.
   */
  selectedZone: UiZone | null;
  /**
   * Called for the first choice as well as for a change.
   */
  onEdit: () => void;
}

/** Two zones side by side. The right one is chosen by a press. */
export function ZoneComparison({ referenceZone, selectedZone, onEdit }: ZoneComparisonProps) {
  const styles = createStyles(useTheme());
  return (
    <Card style={styles.card}>
      <View style={styles.half}>
        <ZoneSummary zone={referenceZone} />
      </View>
      <SlantedDivider />
      <OpacityButton
        accessibilityLabel={selectedZone ? 'Choose another glucose response' : 'Choose a glucose response'}
        containerStyle={styles.half}
        onPress={onEdit}
        style={styles.choice}>
        {selectedZone ? (
          <ZoneSummary zone={selectedZone} />
        ) : (
          <View style={styles.empty}>
            <TideraIcon color="tertiary" name="add-circle" />
          </View>
        )}
      </OpacityButton>
    </Card>
  );
}

function ZoneSummary({ zone }: { zone: UiZone }) {
  const styles = createStyles(useTheme());
  // The hook stands left of the && and so runs on each render. On the right side of a condition it
  // could be skipped, which hooks don't allow. With large text the score goes above the labels,
  // because side by side they would have little width left.
  return (
    <View style={[styles.summary, useIsTextLarge() && styles.stacked]}>
      <ZoneOrEntryScore zone={zone} />
      <View style={styles.labels}>
        {zone.entries.slice(-MOST_LABELS).map((entry) => (
          <Footnote ellipsizeMode="tail" key={entry.id} numberOfLines={4}>
            {getFormattedNoteForEntry(entry)}
          </Footnote>
        ))}
      </View>
    </View>
  );
}

function SlantedDivider() {
  const { glassDivider } = useTheme().colors;
  // The view box is stretched to the card's height without keeping its proportions, so the stripe
  // runs from the lower left to the upper right corner at any height. In a card 200 high it is
  // still 20 wide overall and 2 thick when measured across.
  return (
    <Svg height="100%" preserveAspectRatio="none" viewBox="0 0 20 100" width={SEAM}>
      <Polygon fill={glassDivider} points="0,100 2,100 20,0 18,0" />
    </Svg>
  );
}

/**
 * Equal flex keeps the halves the same width whatever they contain. The dashed place is 140 wide
 * but gives way in a narrow half: in one of 140 it shrinks to 126. Labels may shrink, so a long
 * note wraps beside the score and doesn't push past the edge.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { borderRadius: borderRadii.lg, flexDirection: 'row' },
  half: { flex: 1, justifyContent: 'center', minHeight: 100 },
  choice: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  empty: {
    alignItems: 'center',
    borderColor: colors.glassDivider,
    borderRadius: 2,
    borderStyle: 'dashed',
    borderWidth: 2,
    height: 50,
    justifyContent: 'center',
    maxWidth: '90%',
    width: 140,
  },
  summary: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, padding: spacing.sm },
  stacked: { alignItems: 'flex-start', flexDirection: 'column' },
  labels: { flexShrink: 1, gap: spacing.xs },
}));
