/*
 * Asks for the weekday, the time and the reminder of the dose. Each press is written to the GLP-1
 * answers at once and the marked cards are read back from those answers, so the screen has no
 * state of its own. Going on only moves the flow forward.
 */
import { View } from 'react-native';

import { OptionCard } from '@/components/programs/OptionCard';
import { DAY_OF_WEEK_LABELS, WEEKLY_DAY_OPTIONS } from '@/data/check-ins/checkInSchedules';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { DoseReminderRow } from './_components/DoseReminderRow';
import { QuestionPage } from './_components/QuestionPage';
import { useGLP1Answers } from './_data/useGLP1Answers';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';
import { DOSE_TIMES, getDoseTimeTitle } from './_utils/glp1EnrollmentTexts';

export function GLP1DoseDayTimeScreen() {
  useNewScreenHeaderStyle('GLP-1 Program');
  const styles = createStyles(useTheme());
  const { next } = useProgramFlowRouter();
  // Each control hands over just its own field: pressing a day sends doseDayOfWeek and says
  // nothing of the time or the reminder.
  const { answers, change } = useGLP1Answers();
  // Unlike the treatment and medication questions, this page sets no condition for going on, so an
  // answer may be left as it stands.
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
      {DOSE_TIMES.map((time) => (
        <OptionCard
          isSelected={time === answers.doseTime}
          key={time}
          onPress={() => change({ doseTime: time })}
          optionId={`glp1DoseDayTime.time.${time}`}
          title={getDoseTimeTitle(time)}
        />
      ))}
      <View style={styles.reminder}>
        <DoseReminderRow
          isEnabled={answers.doseReminderEnabled}
          onChange={(doseReminderEnabled) => change({ doseReminderEnabled })}
        />
      </View>
    </QuestionPage>
  );
}

/**
 * The margins set the time and the reminder apart from the cards above them. The first heading
 * opens the page and needs none.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  heading: { marginTop: spacing.m },
  reminder: { marginTop: spacing.m },
}));
