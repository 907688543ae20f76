/*
 * Lets the member set up one check-in: whether it is on, on which day and at what time it is due,
 * and which reminders it sends. The form keeps no state of its own. It draws what the entry says,
 * and each control passes its change to the config store, so the caller has to hand in the updated
 * entry for the change to show. The default schedules decide which controls exist, the current
 * schedules how they are set.
 */
import { View } from 'react-native';

import { OptionCard } from '@/components/programs/OptionCard';
import type { CheckInConfigEntry } from '@/data/check-ins/CheckInConfigEntry';
import {
  type CheckInTime,
  getTimeOfDay,
  timeOfDayLabels,
  timeOfDayTimes,
} from '@/data/check-ins/checkInSchedules';
import { findSchedule } from '@/data/check-ins/scheduleChanges';
import {
  setCheckInDayOfWeek,
  setCheckInNotification,
  setCheckInTimeOfDay,
  toggleCheckInEnabled,
} from '@/data/check-ins/useCheckInConfigStore';
import { CheckInCategory, CheckInSubType, CheckInType } from '@/data/gql/enums';
import { Switch } from '@/design-system/inputs/Switch';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title2 } from '@/design-system/typography/Title2';

import { FrequencySelection } from './FrequencySelection';
import { GLP1DoseSection } from './GLP1DoseSection';

/**
 * The order in which the cards appear.
 */
const TIMES: CheckInTime[] = ['anytime', 'morning', 'afternoon', 'evening'];

/**
 * Builds the list of reminder switches. A trigger gets one if it has a label here and is among the
 * default schedules; the current schedules only say whether it is on.
 */
function getNotificationOptions({ category, defaultSchedules, schedules }: CheckInConfigEntry) {
  const time = getTimeOfDay(schedules);
  // When the day's ratings are due is not up to the member.
  const hasTime = time !== 'anytime' && category !== CheckInCategory.Subjective;
  // The keys are the trigger names by which schedules are found, so they must match those exactly.
  // Without a set time the first label is false, and its switch drops out below.
  const labels = {
    timetable: hasTime && `Get a push notification at ${timeOfDayTimes[time]}`,
    previous_response: 'Remind me to check in again 2 hours after each check in',
    meal: 'Remind me to check in 1 hour after my meals',
  };
  // An empty list adds nothing in flatMap, so this filters and maps in one go. A default trigger
  // that is absent from the current schedules still gets a switch, shown as off.
  return Object.entries(labels).flatMap(([trigger, label]) =>
    label && findSchedule(defaultSchedules, trigger)
      ? { trigger, label, isEnabled: !!findSchedule(schedules, trigger)?.notificationEnabled }
      : [],
  );
}

interface CheckInConfigFormProps {
  entry: CheckInConfigEntry;
  /**
   * Told of the state that is being switched to, before the store is changed.
   */
  onEnabledToggle?: (id: string, enabled: boolean) => void;
  /**
   * Also called when the chosen time is the one already set.
   */
  onScheduleChange?: (id: string, time: CheckInTime) => void;
}

/** Switches one check-in on and says when it is due. What is changed here still has to be saved. */
export function CheckInConfigForm({ entry, onEnabledToggle, onScheduleChange }: CheckInConfigFormProps) {
  const styles = createStyles(useTheme());
  const { category, defaultSchedules, description, enabled, id, name, schedules, subType, type } = entry;
  const isGlp1 = subType === CheckInSubType.Glp1Medication;
  // Looks at the defaults rather than the current schedules, so the cards stay even if the current
  // ones have no timetable.
  const hasSchedule =
    category !== CheckInCategory.Subjective && !!findSchedule(defaultSchedules, 'timetable');
  // Worked out anew at each render. Moving from "morning" to "anytime" takes the push notification
  // switch away, and if no other reminder exists, the hint to choose a time takes its place.
  const options = getNotificationOptions(entry);
  const time = getTimeOfDay(schedules);

  // Turns the entry's own flag around and ignores the value that the switch reports. While the
  // check-in is off, the settings below are dimmed and take no touches, but the dose section
  // stands outside that part and stays usable.
  const toggle = () => {
    onEnabledToggle?.(id, !enabled);
    toggleCheckInEnabled(entry);
  };
  // Serves all four cards, "anytime" included. The caller hears of the choice first, as with the
  // toggle, so during its callback the store does not have the new time yet.
  const chooseTime = (chosen: CheckInTime) => {
    onScheduleChange?.(id, chosen);
    setCheckInTimeOfDay(entry, chosen);
  };
  return (
    <View style={styles.form}>
      <View>
        <View style={styles.row}>
          <Title2 accessibilityRole="header" style={styles.text}>
            {name}
          </Title2>
          <Switch accessibilityLabel={name} onValueChange={toggle} value={enabled} />
        </View>
        {description && <Body color="secondary">{description}</Body>}
      </View>
      {isGlp1 && <GLP1DoseSection />}
      <View
        aria-disabled={!enabled}
        pointerEvents={enabled ? 'auto' : 'none'}
        style={[styles.form, !enabled && styles.off]}>
        {(type === CheckInType.Weight || isGlp1) && (
          <View style={styles.section}>
            <Subhead color="secondary">{isGlp1 ? 'Dose schedule' : 'Frequency'}</Subhead>
            <Body color="tertiary">{isGlp1 ? 'Injection day' : 'How often would you like to weigh in?'}</Body>
            <FrequencySelection
              dayOfWeek={findSchedule(schedules, 'timetable')?.dayOfWeek ?? 0}
              onDayOfWeekChange={(day) => setCheckInDayOfWeek(entry, day)}
            />
          </View>
        )}
        {hasSchedule && (
          <View style={styles.section}>
            <Subhead color="secondary">Schedule</Subhead>
            <Body color="tertiary">When should this check-in be due?</Body>
            {TIMES.map((option) => (
              <OptionCard
                description={option === 'anytime' ? undefined : timeOfDayTimes[option]}
                isSelected={option === time}
                key={option}
                onPress={() => chooseTime(option)}
                optionId={option === 'anytime' ? 'anytime-toggle' : `time-${option}`}
                title={option === 'anytime' ? 'Anytime' : timeOfDayLabels[option]}
              />
            ))}
          </View>
        )}
        {(options.length > 0 || hasSchedule) && (
          <View style={styles.section}>
            <Subhead color="secondary">Notifications</Subhead>
            {options.map(({ trigger, label, isEnabled }) => (
              <View key={trigger} style={styles.row}>
                <Body style={styles.text}>{label}</Body>
                <Switch
                  accessibilityLabel={label}
                  onValueChange={(on) => setCheckInNotification(entry, trigger, on)}
                  value={isEnabled}
                />
              </View>
            ))}
            {!options.length && (
              <Body color="tertiary">
                Choose a specific time of day to enable push notifications for this check-in.
              </Body>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The form style is used twice, for the whole and for the part that can be switched off, so that
 * the sections in both stand equally far apart.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  form: { gap: spacing.l },
  section: { gap: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, minHeight: 44 },
  text: { flex: 1 },
  off: { opacity: 0.5 },
}));
