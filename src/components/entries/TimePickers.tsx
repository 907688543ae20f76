/*
 * Shows the start and the end of a span as two rows, one of them marked as selected. The parent
 * owns both dates and the selection. A press only names the side, and the picker that then changes
 * the date is up to the parent.
 */
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';

/** The end of a span that is being changed. */
export type TimePickerSelection = 'start' | 'end';

interface TimePickersProps {
  startDate: Date;
  /**
   * Null and undefined both read "Not set", for a span that has no end yet. The row can still be
   * pressed.
   */
  endDate?: Date | null;
  selectedDateTimePicker: TimePickerSelection;
  /**
   * Called also for the side that is already selected.
   */
  onTimeSectionPress: (picker: TimePickerSelection) => void;
  /**
   * Applies to the start alone; the end row can always be pressed.
   */
  startDateDisabled?: boolean;
}

interface TimeSectionProps {
  label: string;
  value: string;
  isSelected: boolean;
  onPress: () => void;
  disabled?: boolean;
}

/**
 * The label does three things here: it is the visible text, the beginning of what a screen reader
 * says, and the end of the buttonId. "Start Time" gives "TimePickers.Start Time", so a new wording
 * changes that id as well.
 */
function TimeSection({ label, value, isSelected, onPress, disabled = false }: TimeSectionProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      accessibilityLabel={`${label}: ${value}`}
      accessibilityState={{ selected: isSelected }}
      buttonId={`TimePickers.${label}`}
      disabled={disabled}
      onPress={onPress}
      style={[styles.section, disabled && styles.disabled]}>
      <Headline>{label}</Headline>
      <View style={[styles.value, isSelected && styles.selected]}>
        <Callout style={isSelected ? styles.selectedText : undefined}>{value}</Callout>
      </View>
    </OpacityButton>
  );
}

/** The start and the end of a span. The member changes the one that is selected. */
export const TimePickers = ({
  startDate,
  endDate,
  selectedDateTimePicker,
  onTimeSectionPress,
  startDateDisabled,
}: TimePickersProps) => (
  <View>
    <TimeSection
      disabled={startDateDisabled}
      isSelected={selectedDateTimePicker === 'start'}
      label="Start Time"
      onPress={() => onTimeSectionPress('start')}
      value={displayableRelativeDateTime(startDate)}
    />
    <TimeSection
      isSelected={selectedDateTimePicker === 'end'}
      label="End Time"
      onPress={() => onTimeSectionPress('end')}
      value={endDate ? displayableRelativeDateTime(endDate) : 'Not set'}
    />
  </View>
);

/**
 * Later styles win in the arrays above, so selected replaces the background of value and keeps its
 * shape. The text takes a colour of its own to stay readable on it. minWidth keeps short values
 * such as "Not set" from shrinking the box.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  section: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: spacing.m,
    // Keeps large times apart.
    paddingVertical: spacing.xxs,
  },
  disabled: { opacity: 0.5 },
  value: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderRadius: 8,
    minWidth: 185,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.s,
  },
  selected: { backgroundColor: colors.text.primary },
  selectedText: { color: colors.background.tertiary },
}));
