/*
 * Shows one result as a card that can be pressed, with its name, visit and age, its value and, for
 * a number, its place in the range. Whether the result has a number decides most of the layout:
 * without one there is no badge, no unit and no range, and the lab's text takes the place of the
 * value. The component is memoized, so in a long list only rows with changed props or hooks are
 * drawn again.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { BiomarkerStatusBadge } from '@/components/labs/BiomarkerStatusBadge';
import { ProgramHint } from '@/components/labs/ProgramHint';
import { Layout } from '@/constants/Layout';
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { labStatusOf } from '@/data/labs/labStatusOf';
import { useShouldShowProgramSuggestion } from '@/data/labs/useProgramSuggestions';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { formatNaturalTimeAgo } from '@/lib/dateHelper/dateTexts';

import { calculateRangeVisualization } from './calculateRangeVisualization';
import { RangeVisualization } from './RangeVisualization';

interface BiomarkerItemProps {
  item: EnrichedBiomarkerResult;
  /**
   * Receives the item, so that the list can pass the same function to all rows. A closure for each
   * row made in the list would undo the memo.
   */
  onPress: (item: EnrichedBiomarkerResult) => void;
}

/** One lab result: whether it is fine, and where it lies. */
export const BiomarkerItem = memo(function BiomarkerItem({ item, onPress }: BiomarkerItemProps) {
  const styles = createStyles(useTheme());
  // The flag for a number decides, and not the value itself, so a measured 0 is shown as 0. An
  // empty text from the lab falls back to "No value", just like a missing one. A number without a
  // range verdict gets no badge, but its range is still drawn, with the status derived from the
  // item.
  const { definition, displayName, hasNumericValue, isInRange, value, visitTypeLabel } = item;
  // Called for every item, also for one without a number, since hooks may not depend on a
  // condition. The enrolment only chooses the wording of the hint and has no effect while none is
  // shown.
  const { shouldShow, isAlreadyEnrolled } = useShouldShowProgramSuggestion(item);
  // Computed when the row is drawn, so the age stays as it is until the next render.
  const age = formatNaturalTimeAgo(Date.parse(item.timestamp));
  return (
    <RaisedCard
      cardId={`biomarkerItem-${item.type}`}
      containerStyle={styles.row}
      onPress={() => onPress(item)}
      style={styles.card}>
      <View style={styles.header}>
        <View style={styles.name}>
          <Headline>{displayName}</Headline>
          <Footnote color="tertiary">{visitTypeLabel ? `${visitTypeLabel} • ${age}` : age}</Footnote>
        </View>
        {hasNumericValue && isInRange !== undefined && <BiomarkerStatusBadge isInRange={isInRange} />}
      </View>
      <View style={styles.values}>
        <Title3>{hasNumericValue ? value : item.labQualitative || 'No value'}</Title3>
        {hasNumericValue && !!item.unit && <Callout color="secondary">{item.unit}</Callout>}
        <ChevronIcon color="tertiary" style={styles.chevron} />
      </View>
      {hasNumericValue && (
        <RangeVisualization
          rangeViz={calculateRangeVisualization(
            item.labLowerBound,
            item.labUpperBound,
            value,
            definition.presentationRange,
          )}
          status={labStatusOf(item)}
        />
      )}
      {shouldShow && <ProgramHint text={isAlreadyEnrolled ? 'Enrolled in program' : 'Program available'} />}
    </RaisedCard>
  );
});

/**
 * The outer margins belong to the container and the padding to the card inside it. The name takes
 * the width that the badge leaves, so a long one wraps instead of pushing the badge out. The
 * automatic margin moves the chevron to the right edge, whatever the length of the value.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  row: { marginBottom: spacing.sm, marginHorizontal: Layout.padding.screenHorizontal },
  card: { borderRadius: borderRadii.lgxl, gap: spacing.s, padding: spacing.m },
  header: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.s, justifyContent: 'space-between' },
  name: { flex: 1, gap: spacing.xxs },
  values: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.xs },
  chevron: { alignSelf: 'center', marginLeft: 'auto' },
}));
