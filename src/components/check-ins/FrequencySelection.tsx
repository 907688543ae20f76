/*
 * Lets the member choose between every day and one weekday. Both choices live in the single number
 * `dayOfWeek`, from which the segmented control and the day buttons are derived. Nothing is stored
 * here: a press only calls `onDayOfWeekChange`, and the display changes once the caller passes the
 * new number back in.
 */
import { View } from 'react-native';

import { DAILY_DAY_OF_WEEK, DAY_OF_WEEK_LABELS, WEEKLY_DAY_OPTIONS } from '@/data/check-ins/checkInSchedules';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

const FREQUENCIES = [
  { key: 'daily', label: 'Daily' },
  { key: 'weekly', label: 'Weekly' },
] as const;
/**
 * Counted from Sunday as 1. It is the day that a switch from daily to weekly starts with.
 */
const MONDAY = 2;

interface FrequencySelectionProps {
  /** 0 for every day, 1 to 7 for Sunday to Saturday. */
  dayOfWeek: number;
  onDayOfWeekChange: (dayOfWeek: number) => void;
}

/** Every day, or one day of the week. */
export function FrequencySelection({ dayOfWeek, onDayOfWeekChange }: FrequencySelectionProps) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  // The weekday buttons are shown only when this is false.
  const isDaily = dayOfWeek === DAILY_DAY_OF_WEEK;
  return (
    <>
      <SegmentedControl
        onValueChange={(frequency) => {
          // Choosing Weekly reports a day only when coming from daily: 0 becomes 2. With
          // `dayOfWeek` at 5 nothing is reported, so a press on the segment already selected does
          // not throw the chosen day away.
          if (frequency === 'daily') onDayOfWeekChange(DAILY_DAY_OF_WEEK);
          else if (isDaily) onDayOfWeekChange(MONDAY);
        }}
        options={FREQUENCIES}
        selectedValue={isDaily ? 'daily' : 'weekly'}
      />
      {!isDaily && (
        <View accessibilityRole="radiogroup" style={styles.days}>
          {WEEKLY_DAY_OPTIONS.map((day) => {
            // The full name goes to screen readers and into the button's id, while the button
            // shows its first three letters, "Mon" for "Monday".
            const name = DAY_OF_WEEK_LABELS[day] ?? '';
            const isSelected = day === dayOfWeek;
            return (
              <OpacityButton
                accessibilityLabel={name}
                accessibilityRole="radio"
                accessibilityState={{ checked: isSelected }}
                buttonId={`day-${name}`}
                containerStyle={styles.cell}
                key={day}
                onPress={() => onDayOfWeekChange(day)}
                style={[styles.day, isSelected && styles.selected]}>
                <FootnoteStrong
                  color={isSelected ? colors.buttons.filled.text : 'secondary'}
                  maxFontSizeMultiplier={1.1}>
                  {name.slice(0, 3)}
                </FootnoteStrong>
              </OpacityButton>
            );
          })}
        </View>
      )}
    </>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  days: { flexDirection: 'row', gap: spacing.xs },
  cell: { flex: 1 },
  day: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.md,
    height: 44,
    justifyContent: 'center',
  },
  selected: { backgroundColor: colors.buttons.filled.background },
}));
