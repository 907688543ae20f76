import { useNavigation } from '@react-navigation/native';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { useGetGoalMeasurementsQuery } from '@/data/goals/useGoalMeasurements';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';
import { useGetProgressForActiveGoalQuery } from '@/data/programs/useGetProgressForActiveGoalQuery';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title3 } from '@/design-system/typography/Title3';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { getSummaryMeasurement } from '../_utils/getSummaryMeasurement';

/** Where the member stands with the program's goal. */
export function ProgramMetricsSection({ program }: { program: ActiveProgram }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const today = useTodaysDateStr();
  const { data: progress } = useGetProgressForActiveGoalQuery();
  const { data: measurements } = useGetGoalMeasurementsQuery(program.goal);
  const summary = getSummaryMeasurement(
    program.definition,
    measurements?.pages.flatMap(({ measurementsByType }) => measurementsByType) ?? [],
    progress ? differenceInCalendarDays(parseDate(progress.predictedEndDate), parseDate(today)) : undefined,
  );
  if (!summary) return null;
  return (
    <PressableCard
      cardId="program-details-screen.metric"
      onPress={() => navigate('GoalDashboard')}
      style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <FootnoteStrong>{summary.label}</FootnoteStrong>
          {summary.note && <Body color="secondary">{summary.note}</Body>}
        </View>
        <Title3>{summary.value}</Title3>
        <ChevronIcon color="tertiary" size={20} />
      </View>
    </PressableCard>
  );
}

const createStyles = stylesFromTheme((theme) => ({
  card: createProgramCardStyles(theme).card,
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: theme.spacing.s,
    minHeight: 76,
    paddingHorizontal: theme.spacing.m,
    paddingVertical: theme.spacing.sm,
  },
  texts: { flex: 1, gap: theme.spacing.xxs },
}));
