/*
 * Offers frequency, day, time and reminder of a dose in a bottom sheet. The sheet holds no values
 * of its own: it draws the dose it gets through its props, and each press sends a change with a
 * single field to onChange. The owner has to merge that change and pass the dose back for the new
 * choice to appear. Closing is thus a mere matter of visibility, with nothing left to save or
 * discard.
 */
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { OptionCard } from '@/components/programs/OptionCard';
import { DAY_OF_WEEK_LABELS, WEEKLY_DAY_OPTIONS } from '@/data/check-ins/checkInSchedules';
import type { GLP1Dose } from '@/data/check-ins/glp1MedicationSchedule';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title3 } from '@/design-system/typography/Title3';

import { DOSE_TIMES, getDoseTimeTitle } from '../_utils/glp1EnrollmentTexts';
import { DoseReminderRow } from './DoseReminderRow';

/**
 * Declared as const so that each value keeps its literal type and can be sent as doseFrequency
 * without a cast.
 */
const FREQUENCIES = [
  { value: 'weekly', title: 'Weekly injection' },
  { value: 'daily', title: 'Daily pill' },
] as const;

interface GLP1EnrollmentScheduleSheetProps extends GLP1Dose {
  isVisible: boolean;
  /** Gets the one field that changes. */
  onChange: (change: Partial<GLP1Dose>) => void;
  /**
   * Called by the backdrop, the swipe and the Done button alike. The owner answers by setting
   * isVisible to false.
   */
  onClose: () => void;
}

/** When the member takes her dose. Each choice counts at once. */
export function GLP1EnrollmentScheduleSheet({
  isVisible,
  doseFrequency,
  doseDayOfWeek,
  doseTime,
  doseReminderEnabled,
  onChange,
  onClose,
}: GLP1EnrollmentScheduleSheetProps) {
  const styles = createStyles(useTheme());
  // From the hook, so the height limit follows when the window changes, for instance on rotation.
  const { height } = useWindowDimensions();
  // Builds one choice for any of the sections. The value is the key and has to be unique within
  // its section; the section name keeps the ids apart between them, as in
  // "glp1EnrollmentSchedule.frequency.weekly".
  const option = (
    section: string,
    value: string | number,
    title: string,
    isSelected: boolean,
    choose: () => void,
  ) => (
    <OptionCard
      isSelected={isSelected}
      key={value}
      onPress={choose}
      optionId={`glp1EnrollmentSchedule.${section}.${value}`}
      title={title}
    />
  );
  // The scroll area takes at most 60 percent of the window, so 480 of 800 points, and Done stands
  // below it where long lists cannot push it away. The days appear for a weekly dose alone. A
  // switch to daily sends just the frequency, so doseDayOfWeek is not cleared here.
  return (
    <BottomSheetModal
      defaultPadding
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      showTopSwipeBar>
      <View style={styles.content}>
        <Title3 accessibilityRole="header">Schedule</Title3>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          style={{ maxHeight: 0.6 * height }}>
          <Section title="Frequency">
            {FREQUENCIES.map(({ title, value }) =>
              option('frequency', value, title, value === doseFrequency, () =>
                onChange({ doseFrequency: value }),
              ),
            )}
          </Section>
          {doseFrequency === 'weekly' && (
            <Section title="Day">
              {WEEKLY_DAY_OPTIONS.map((day) =>
                option('day', day, DAY_OF_WEEK_LABELS[day] ?? '', day === doseDayOfWeek, () =>
                  onChange({ doseDayOfWeek: day }),
                ),
              )}
            </Section>
          )}
          <Section title="Time">
            {DOSE_TIMES.map((time) =>
              option('time', time, getDoseTimeTitle(time), time === doseTime, () =>
                onChange({ doseTime: time }),
              ),
            )}
          </Section>
          <DoseReminderRow
            isEnabled={doseReminderEnabled}
            onChange={(isEnabled) => onChange({ doseReminderEnabled: isEnabled })}
          />
        </ScrollView>
        <TideraButton buttonId="glp1EnrollmentSchedule.done" onPress={onClose} title="Done" />
      </View>
    </BottomSheetModal>
  );
}

/**
 * Puts a heading above a group of choices. It calls createStyles itself because it is a component
 * of its own outside the sheet.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Subhead accessibilityRole="header" color="secondary" fontWeight="600">
        {title}
      </Subhead>
      {children}
    </View>
  );
}

/**
 * The content style serves twice, around the whole sheet and inside the scroll area, so both have
 * the same spacing.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m },
  section: { gap: spacing.s },
}));
