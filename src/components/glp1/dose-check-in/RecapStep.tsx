/*
 * Sums up the check-in: the dose, the symptoms, the weight with its change since the start, and
 * the number of weeks with a logged dose. What was answered in this check-in comes in as props,
 * while the profile, the program and the older weights are read from hooks here. A row whose data
 * is missing is left out, so the recap can show at once and fill up as the data arrives. It saves
 * nothing.
 */
import { View } from 'react-native';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { useDayStatsInRange } from '@/data/dayStats/useDayStatsInRange';
import {
  computeDoseAdherence,
  formatWeightDeltaSinceStart,
  getBaselineWeightWindow,
  selectBaselineWeightNearStart,
} from '@/data/glp1/glp1DoseRecap';
import { getGLP1ProgramWeek, getProgramStart } from '@/data/glp1/glp1ProgramWeek';
import { useGLP1ProgramProfile } from '@/data/glp1/useGLP1ProgramProfile';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { formatWeightForDisplay } from '@/data/weight/formatWeight';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { countOf } from '@/lib/plural';

import { createStepCardStyles } from './createStepCardStyles';
import { RecapStatusRow } from './RecapStatusRow';
import { StepHeader } from './StepHeader';

interface RecapStepProps {
  doseQuestionId: string;
  /** What the member has answered for the dose. */
  doseLabel: string | null;
  /** What she has said in this check-in; null when she was not asked or has not answered. */
  symptomLabels: readonly string[] | null;
  /** Pounds, entered a moment ago. */
  savedWeight: number | null;
  /** Null while it is not known. */
  history: readonly CheckInResponse[] | null;
  onDone: () => void;
}

/** What the week came to. */
export function RecapStep({
  doseQuestionId,
  doseLabel,
  symptomLabels,
  savedWeight,
  history,
  onDone,
}: RecapStepProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { profile } = useGLP1ProgramProfile();
  const { data: program } = useActiveProgram();
  // The one start date for the week number, the baseline window and the choice of the baseline
  // weight. They have to share it, or the change would be counted from another day than the weeks.
  const startDate = getProgramStart(profile, program);
  // Limits the day stats that are loaded to the days around the start, where the baseline weight
  // is looked for.
  const { start, end } = getBaselineWeightWindow(startDate);
  const { value: days } = useDayStatsInRange(start, end);
  const latestWeight = useMostRecentWeightData();
  // The weight from this check-in goes first, since the stored latest weight may not include it
  // yet. After a skipped weight step savedWeight is null and the latest known weight is used.
  const weight = savedWeight ?? latestWeight?.value;
  // Until the day stats are loaded the baseline is picked from an empty list, so this has to cope
  // with having no baseline; the row below then drops an empty change.
  const change = formatWeightDeltaSinceStart({
    baselineWeight: selectBaselineWeightNearStart(days ?? [], startDate),
    currentWeight: weight,
  });
  // Stays empty until both the history and the profile are there, which hides the row instead of
  // showing a count made from half the data.
  const doses =
    history &&
    profile &&
    computeDoseAdherence({
      responses: history,
      doseQuestionId,
      medicationStartDate: profile.medicationStartDate,
    });
  // For symptoms null and an empty list differ: null hides the row, while an empty list joins to
  // an empty string and reads "Nothing to report". The weight and its change are joined by a dot,
  // and without a change the weight stands alone with no dot after it.
  return (
    <View style={styles.step}>
      <View>
        <StepHeader title="Week done" />
        <Footnote color="secondary">{`Week ${getGLP1ProgramWeek(startDate)} of your GLP-1 program`}</Footnote>
      </View>
      <View style={createStepCardStyles(theme).card}>
        <Separated>
          {doseLabel && (
            <RecapStatusRow icon="needle" label="Dose" value={doseLabel} valueColor="interactive" />
          )}
          {symptomLabels && (
            <RecapStatusRow
              icon="pulse"
              label="Feeling"
              value={symptomLabels.join(', ') || 'Nothing to report'}
            />
          )}
          {!!weight && (
            <RecapStatusRow
              icon="scale-bathroom"
              label="Weight"
              value={[formatWeightForDisplay(weight, 'lbs'), change].filter(Boolean).join(' · ')}
            />
          )}
          {doses && (
            <RecapStatusRow
              icon="calendar-check"
              label="Doses logged"
              value={`${doses.loggedWeeks} of ${countOf(doses.totalWeeks, 'week')}`}
            />
          )}
        </Separated>
      </View>
      <TideraButton buttonId="glp1DoseCheckIn.done" onPress={onDone} title="Done" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  step: { gap: spacing.m },
}));
