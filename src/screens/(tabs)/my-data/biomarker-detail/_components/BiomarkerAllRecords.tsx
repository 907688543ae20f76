/*
 * Lists a biomarker's results in one card, each with its value, its date and, where it can be
 * judged, a badge for being in range. It keeps no state and sorts nothing: the rows follow the
 * array it is given.
 */
import { View } from 'react-native';

import { BiomarkerStatusBadge } from '@/components/labs/BiomarkerStatusBadge';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { describeResultDate } from './describeResultDate';
import { formatLabValue } from './formatLabValue';

/** Newest first. */
export function BiomarkerAllRecords({
  historicalResults,
}: {
  /**
   * Has to arrive in the order in which it should be read, and with unique ids, as these are the
   * keys of the rows. An empty array leaves a card with only its heading. The badge tests
   * isInRange against undefined and not for truth, so a numeric result that is out of range
   * (false) still gets one.
   */
  historicalResults: readonly EnrichedBiomarkerResult[];
}) {
  const styles = createStyles(useTheme());
  return (
    <RaisedCard style={styles.card}>
      <Headline accessibilityRole="header">All Records</Headline>
      {historicalResults.map((result) => (
        <View key={result.id} style={styles.record}>
          <View style={styles.text}>
            <Headline>{formatLabValue(result)}</Headline>
            <Footnote color="tertiary">{describeResultDate(result)}</Footnote>
          </View>
          {result.hasNumericValue && result.isInRange !== undefined && (
            <BiomarkerStatusBadge isInRange={result.isInRange} />
          )}
        </View>
      ))}
    </RaisedCard>
  );
}

/**
 * Each record draws its divider on its top edge, so the first is set off from the heading and no
 * line follows the last.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    borderRadius: borderRadii.lgxl,
    marginTop: spacing.m,
    padding: spacing.m,
    paddingBottom: spacing.xs,
  },
  record: {
    alignItems: 'center',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    marginTop: spacing.sm,
    paddingTop: spacing.sm,
  },
  text: { flex: 1, gap: spacing.xxs, marginBottom: spacing.xs },
}));
