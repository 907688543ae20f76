/*
 * Shows one figure for the program's goal on a card that opens the goal dashboard. The goal's
 * measurements and the predicted end are reduced to a summary by getSummaryMeasurement, and
 * without a summary there is no card. In the "glp1" variant a weight summary gets a larger layout,
 * where a trailing average replaces the summary's value once it is available.
 */
import { useNavigation } from '@react-navigation/native';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { useGetGoalMeasurementsQuery } from '@/data/goals/useGoalMeasurements';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { useGetProgressForActiveGoalQuery } from '@/data/programs/useGetProgressForActiveGoalQuery';
import { formatWeightForDisplay } from '@/data/weight/formatWeight';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title1 } from '@/design-system/typography/Title1';
import { Title3 } from '@/design-system/typography/Title3';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useTrailingWeightAverage } from '../_data/useTrailingWeightAverage';
import { getSummaryMeasurement } from '../_utils/getSummaryMeasurement';

interface ProgramMetricsSectionProps {
  program: ActiveProgram;
  /** "glp1" shows the weight large, as what the member has weighed lately. */
  variant?: 'default' | 'glp1';
}

/**
 * Labels the large figure by the number of weigh-ins behind it: 1 gives "Latest weigh-in" and 3
 * gives "7-day average". Undefined, when there is no trailing average and the summary's own value
 * is shown, gives "Weekly average", as does 0.
 */
const noteOf = (weighIns?: number) => {
  if (!weighIns) return 'Weekly average';
  return weighIns === 1 ? 'Latest weigh-in' : '7-day average';
};

/** Where the member stands with the program's goal. */
export function ProgramMetricsSection({ program, variant = 'default' }: ProgramMetricsSectionProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const today = useTodaysDateStr();
  const { data: progress } = useGetProgressForActiveGoalQuery();
  const { data: measurements } = useGetGoalMeasurementsQuery(program.goal);
  // The hook has to run on every render, so the default variant passes undefined to keep it from
  // reading anything.
  const recent = useTrailingWeightAverage(variant === 'glp1' ? program : undefined);
  // The pages are flattened into one list, which is empty until the measurements arrive. The last
  // argument counts calendar days from today to the predicted end: 12 when it lies twelve days
  // ahead, 0 on the day itself and negative afterwards. It is undefined until the progress is
  // loaded.
  const summary = getSummaryMeasurement(
    program.definition,
    measurements?.pages.flatMap(({ measurementsByType }) => measurementsByType) ?? [],
    progress ? differenceInCalendarDays(parseDate(progress.predictedEndDate), parseDate(today)) : undefined,
  );
  if (!summary) return null;
  // The variant alone is not enough: a "glp1" program whose summary is not a weight keeps the
  // ordinary layout, because the trailing average holds only weights.
  const isLarge = variant === 'glp1' && summary.isWeight;
  return (
    <PressableCard
      cardId="program-details-screen.metric"
      onPress={() => navigate('GoalDashboard')}
      style={[styles.card, isLarge && styles.largeCard]}>
      <View style={[styles.row, isLarge && styles.largeRow]}>
        {isLarge ? (
          <>
            <View style={styles.texts}>
              <FootnoteStrong color="secondary">{summary.label.toUpperCase()}</FootnoteStrong>
              <Footnote color="secondary">{noteOf(recent?.count)}</Footnote>
            </View>
            <Title1 style={styles.figures}>
              {recent ? formatWeightForDisplay(recent.value) : summary.value}
              <FootnoteStrong color="secondary">{` ${summary.unit}`}</FootnoteStrong>
            </Title1>
          </>
        ) : (
          <>
            <View style={styles.texts}>
              <FootnoteStrong>{summary.label}</FootnoteStrong>
              {summary.note && <Body color="secondary">{summary.note}</Body>}
            </View>
            <Title3>{`${summary.value} ${summary.unit}`}</Title3>
          </>
        )}
        <ChevronIcon color="tertiary" size={isLarge ? 18 : 20} />
      </View>
    </PressableCard>
  );
}

/**
 * The large styles are applied after the base ones and override just the corner radius and the
 * minimum height, 92 instead of 76. Tabular figures give the digits equal width, so the number
 * does not shift sideways when it changes.
 */
const createStyles = stylesFromTheme((theme) => ({
  card: createProgramCardStyles(theme).card,
  largeCard: { borderRadius: theme.borderRadii.xl },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: theme.spacing.s,
    minHeight: 76,
    paddingHorizontal: theme.spacing.m,
    paddingVertical: theme.spacing.sm,
  },
  largeRow: { minHeight: 92 },
  texts: { flex: 1, gap: theme.spacing.xxs },
  figures: { fontVariant: ['tabular-nums'] },
}));
