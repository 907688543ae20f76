import { View } from 'react-native';

import { OptionCard } from '@/components/programs/OptionCard';
import {
  type CheckInTime,
  DAY_OF_WEEK_LABELS,
  timeOfDayLabels,
  timeOfDayTimes,
  WEEKLY_DAY_OPTIONS,
} from '@/data/check-ins/checkInSchedules';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Switch } from '@/design-system/inputs/Switch';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';

import { QuestionPage } from './_components/QuestionPage';
import { useGLP1Answers } from './_data/useGLP1Answers';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

const TIMES: readonly CheckInTime[] = ['morning', 'afternoon', 'evening', 'anytime'];

/** "Morning 9am" */
const nameOf = (time: CheckInTime) =>
  time === 'anytime'
    ? 'Anytime'
    : `${timeOfDayLabels[time]} ${timeOfDayTimes[time].replace(':00 ', '').toLowerCase()}`;

export function GLP1DoseDayTimeScreen() {
  useNewScreenHeaderStyle('GLP-1 Program');
  const styles = createStyles(useTheme());
  const { next } = useProgramFlowRouter();
  const { answers, change } = useGLP1Answers();
  return (
    <QuestionPage buttonId="glp1DoseDayTime.next" onNext={next} question="When do you take your dose?">
      <Subhead accessibilityRole="header" color="secondary">
        Day
      </Subhead>
      {WEEKLY_DAY_OPTIONS.map((day) => (
        <OptionCard
          isSelected={day === answers.doseDayOfWeek}
          key={day}
          onPress={() => change({ doseDayOfWeek: day })}
          optionId={`glp1DoseDayTime.day.${day}`}
          title={DAY_OF_WEEK_LABELS[day] ?? ''}
        />
      ))}
      <Subhead accessibilityRole="header" color="secondary" style={styles.heading}>
        Time
      </Subhead>
      {TIMES.map((time) => (
        <OptionCard
          isSelected={time === answers.doseTime}
          key={time}
          onPress={() => change({ doseTime: time })}
          optionId={`glp1DoseDayTime.time.${time}`}
          title={nameOf(time)}
        />
      ))}
      <View style={styles.reminder}>
        <View style={styles.texts}>
          <Body fontWeight="600">Reminder</Body>
          <Footnote color="secondary">Get a push notification at this time.</Footnote>
        </View>
        <Switch
          accessibilityLabel="Reminder"
          onValueChange={(doseReminderEnabled) => change({ doseReminderEnabled })}
          value={answers.doseReminderEnabled}
        />
      </View>
    </QuestionPage>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  heading: { marginTop: spacing.m },
  reminder: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, marginTop: spacing.m },
  texts: { flex: 1 },
}));
