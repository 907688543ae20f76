/*
 * Shows how far the member is in the program: days won, days left, a bar with one section per day,
 * flex days, and a predicted end with its state. The outer component chooses between the skeleton
 * and the real content. The renderer passes the progress data and today's date to
 * getProgramProgress and prints the result, so the rules for counting days lie there and not in
 * the layout.
 */
import { useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getProgramProgress, type ProgramState } from '@/data/programs/getProgramProgress';
import type { ActiveGoalProgress } from '@/data/programs/useGetProgressForActiveGoalQuery';
import { Card } from '@/design-system/cards/Card';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { createProgramCardStyles } from './createProgramCardStyles';
import { ProgramProgressBarSection } from './ProgramProgressBarSection';
import { ProgramProgressSectionSkeleton } from './ProgramProgressSectionSkeleton';

interface ProgramProgressSectionProps {
  isProgressDataLoading: boolean;
  /**
   * Null and undefined are treated like loading: the skeleton stays until there is data.
   */
  progressData?: ActiveGoalProgress | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * Typed as a Record over ProgramState, so a new state doesn't compile until it has a colour here.
 * Being on track and being complete look the same and differ by their label.
 */
const STATE_COLORS: Readonly<Record<ProgramState, string>> = {
  complete: 'interactive',
  on_track: 'interactive',
  at_risk: 'warning',
  overdue: 'negative',
};

/** How the 60 days of the program go. */
export const ProgramProgressSection = ({
  isProgressDataLoading,
  progressData,
  style,
}: ProgramProgressSectionProps) =>
  isProgressDataLoading || !progressData ? (
    <ProgramProgressSectionSkeleton style={style} />
  ) : (
    <ProgramProgressSectionRenderer progressData={progressData} style={style} />
  );

/**
 * A component of its own so that its hooks run when there is data, and progressData needs no null
 * checks.
 */
function ProgramProgressSectionRenderer({
  progressData,
  style,
}: {
  progressData: ActiveGoalProgress;
  style?: StyleProp<ViewStyle>;
}) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const today = useTodaysDateStr();
  // Today's date is a dependency, so the days are counted again when the date changes even if the
  // data stays the same. In the bar below, a day is keyed by its date. Days ahead have an empty
  // one and fall back to their index, since several equal keys would clash: the day at index 40
  // gets the key 40.
  const progress = useMemo(() => getProgramProgress(progressData, today), [progressData, today]);
  return (
    <View style={[styles.section, style]}>
      <Title3 accessibilityRole="header">Overall Progress</Title3>
      <Card defaultPadding style={[createProgramCardStyles(theme).card, styles.card]}>
        <View style={styles.row}>
          <TideraIcon color="interactiveTint" name="check-circle" size={24} />
          <Body fontWeight="600" style={styles.fill}>
            {progress.daysWon} of 60 Days
          </Body>
          <Callout color="tertiary">{progress.daysUntilEnd} days left</Callout>
        </View>
        <View style={styles.bar}>
          {progress.days.map((day, index) => (
            <ProgramProgressBarSection key={day.date || index} {...day} today={today} />
          ))}
        </View>
        <View style={styles.row}>
          <Callout style={styles.fill}>{progress.flexDays} Flex days</Callout>
          <Callout>
            <Callout color={STATE_COLORS[progress.state]} fontWeight="600">
              {progress.stateLabel}
            </Callout>
            → {progress.predictedEndDate}
          </Callout>
        </View>
      </Card>
    </View>
  );
}

/**
 * The sections of the bar share its width equally, with a gap of 1 between them. For 60 days that
 * makes 59 gaps.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm },
  card: { gap: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  fill: { flex: 1 },
  bar: { flexDirection: 'row', gap: 1, height: 12 },
}));
