/*
 * The card picks one of several bodies from its loading, error and empty flags, and lets itself be
 * pressed only when there are results. What it does not use itself it gathers with a rest spread
 * and hands to Counts, which draws the total, the progress of a visit, the bar and the pills.
 * Counts does the same again: what it leaves over goes to ProportionalBar. The numbers are shown
 * as they come in, with no sum or check made here, so the caller must keep them consistent.
 */
import { View } from 'react-native';

import type { LabResultsProgress } from '@/data/labs/labRecords';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { plural } from '@/lib/plural';

import { LabStatusPill } from './LabStatusPill';
import { NoLabResults } from './NoLabResults';
import { ProgramHint } from './ProgramHint';
import { ProportionalBar } from './ProportionalBar';

interface LabResultsSummaryCardProps {
  totalBiomarkers: number;
  inRangeCount: number;
  outOfRangeCount: number;
  /**
   * Zero leaves out the line about results without a reference range.
   */
  noRangeCount: number;
  title?: string;
  /**
   * Null and undefined mean the same here: the line about pending markers is not drawn.
   */
  resultsProgress?: LabResultsProgress | null;
  showChevron?: boolean;
  /**
   * Has no effect while the card loads, has failed or is empty, as the card then gets no press
   * handler.
   */
  onCardPress?: () => void;
  onInRangePress?: () => void;
  onOutOfRangePress?: () => void;
  showProgramSuggestion?: boolean;
  /**
   * Read only when showProgramSuggestion is true and there are results.
   */
  programSuggestionText?: string;
  isLoading?: boolean;
  isError?: boolean;
  isEmpty?: boolean;
}

/** How many lab results are fine and how many are not. */
export function LabResultsSummaryCard({
  title = 'Lab Results',
  showChevron = false,
  onCardPress,
  showProgramSuggestion = false,
  programSuggestionText = '',
  isLoading = false,
  isError = false,
  isEmpty = false,
  ...results
}: LabResultsSummaryCardProps) {
  const styles = createStyles(useTheme());
  // Loading wins over an error, and an error over empty, so one body shows at a time. With
  // isLoading and isError both true, just the loading text appears. The chevron and the press
  // handler hang on this flag too, so the card never looks or acts as if it led somewhere without
  // results.
  const hasResults = !isLoading && !isError && !isEmpty;
  return (
    <RaisedCard
      cardId="labs.summaryCard"
      holdsControls
      onPress={hasResults ? onCardPress : undefined}
      style={styles.card}>
      <ControlFace style={styles.header}>
        <TideraText accessibilityRole="header" fontSize={20} fontWeight="600">
          {title}
        </TideraText>
        {showChevron && hasResults && <ChevronIcon color="tertiary" />}
      </ControlFace>
      {isLoading && <TideraText color="secondary">Loading your results...</TideraText>}
      {!isLoading && isError && (
        <TideraText color="secondary">Your results could not be loaded. Pull down to try again.</TideraText>
      )}
      {!isLoading && !isError && isEmpty && <NoLabResults />}
      {hasResults && <Counts {...results} />}
      {hasResults && showProgramSuggestion && <ProgramHint text={programSuggestionText} />}
    </RaisedCard>
  );
}

/**
 * Picked from the card's props so that the types cannot drift apart. A new prop meant for Counts
 * must be named here as well.
 */
type CountsProps = Pick<
  LabResultsSummaryCardProps,
  | 'totalBiomarkers'
  | 'inRangeCount'
  | 'outOfRangeCount'
  | 'noRangeCount'
  | 'resultsProgress'
  | 'onInRangePress'
  | 'onOutOfRangePress'
>;

/**
 * After the named props are taken out, counts holds just the in-range, out-of-range and no-range
 * numbers, which are the ones ProportionalBar takes. A prop added to CountsProps but not
 * destructured here would be spread into the bar too.
 */
function Counts({
  totalBiomarkers,
  resultsProgress,
  onInRangePress,
  onOutOfRangePress,
  ...counts
}: CountsProps) {
  const styles = createStyles(useTheme());
  // Destructuring null would throw, hence the empty object. The zeros then make pendingCount > 0
  // false, which hides the progress line. With 12 received, 20 expected and 8 pending it reads "12
  // of 20 markers are in" and "8 pending".
  const { receivedCount = 0, expectedCount = 0, pendingCount = 0 } = resultsProgress ?? {};
  return (
    <>
      <View style={styles.total}>
        <TideraText fontSize={28} fontWeight="700">
          {totalBiomarkers}
        </TideraText>
        <TideraText color="secondary">{plural(totalBiomarkers, 'result')}</TideraText>
      </View>
      {pendingCount > 0 && (
        <View style={styles.progress}>
          <TideraText color="secondary" fontSize={13}>
            {receivedCount} of {expectedCount} markers are in
          </TideraText>
          <TideraText color="warning" fontSize={13} fontWeight="500">
            {pendingCount} pending
          </TideraText>
        </View>
      )}
      <ProportionalBar {...counts} />
      <View style={styles.pills}>
        <LabStatusPill count={counts.inRangeCount} onPress={onInRangePress} status="inRange" />
        <LabStatusPill count={counts.outOfRangeCount} onPress={onOutOfRangePress} status="outOfRange" />
      </View>
      {counts.noRangeCount > 0 && (
        <View style={styles.noRange}>
          <View style={styles.dot} />
          <TideraText color="tertiary" fontSize={14}>
            {counts.noRangeCount} without a reference range
          </TideraText>
        </View>
      )}
    </>
  );
}

/**
 * Shared by the card and Counts. The dot is round because its radius of 4 is half its side of 8.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.sm, padding: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  total: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.s },
  progress: { flexDirection: 'row', justifyContent: 'space-between' },
  pills: { gap: spacing.s },
  noRange: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  dot: { backgroundColor: colors.background.quaternary, borderRadius: 4, height: 8, width: 8 },
}));
