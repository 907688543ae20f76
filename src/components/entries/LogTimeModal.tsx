/*
 * Draws the window in which a moment is changed, but does not keep that moment itself. The parent
 * passes it in as pickerDate and hears of each new one through onDateChange, be it from the field
 * or from "Set to now". onSubmit carries no date, so the parent must already hold the one to save.
 * The same two limits bound the field and decide whether the present can be chosen.
 */
import { addYears } from 'date-fns/addYears';
import { endOfDay } from 'date-fns/endOfDay';
import { isWithinInterval } from 'date-fns/isWithinInterval';
import { max } from 'date-fns/max';
import { min } from 'date-fns/min';
import { startOfDay } from 'date-fns/startOfDay';
import { memo, type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { DateTimeField } from '@/design-system/inputs/DateTimeField';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { TideraModal } from '@/design-system/sheets/TideraModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface LogTimeModalProps {
  pickerDate: Date;
  isVisible: boolean;
  onCancel: () => void;
  onSubmit: () => void;
  /**
   * Left out, a press beside the window has no handler from here. onRequestClose leads to onCancel
   * in either case.
   */
  onBackdropPress?: () => void;
  /** Without limits, a year back and a year ahead, and always the day of the moment itself. */
  minimumDate?: Date;
  maximumDate?: Date;
  /**
   * Stands between the two buttons, so it shows only together with them. An empty string shows
   * nothing.
   */
  duration?: string;
  onDateChange: (date: Date) => void;
  Header?: ReactNode;
  /**
   * Blocks "Update" and "Set to now". "Cancel" stays usable, so the member can still leave.
   */
  isLoading?: boolean;
  showButtons?: boolean;
  modalContainerStyle?: StyleProp<ViewStyle>;
}

/** Changes a moment in a window at the bottom of the screen. */
export const LogTimeModal = memo(function LogTimeModal({
  pickerDate,
  isVisible,
  onCancel,
  onSubmit,
  onBackdropPress,
  minimumDate,
  maximumDate,
  duration,
  onDateChange,
  Header,
  isLoading = false,
  showButtons = true,
  modalContainerStyle,
}: LogTimeModalProps) {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  // Taken once per mount, so that the limits do not move on by some milliseconds with each render.
  const [limits] = useState(() => ({ start: addYears(Date.now(), -1), end: addYears(Date.now(), 1) }));
  // An older log can be set to another hour of its day, too.
  const start = minimumDate ?? min([limits.start, startOfDay(pickerDate)]);
  // With now at 2026-05-20 and a log of 2025-03-02 18:00, start becomes 2025-03-02 00:00 instead
  // of 2025-05-20, and end stays at 2027-05-20. A limit that the parent gives is taken as it is,
  // without widening it to the log's day.
  const end = maximumDate ?? max([limits.end, endOfDay(pickerDate)]);
  // False when the parent's limits leave the present out, such as a maximumDate of yesterday. The
  // button is then disabled, as it would report a date outside the limits.
  const canBeNow = isWithinInterval(Date.now(), { start, end });
  return (
    <TideraModal
      contentContainerStyle={[styles.window, modalContainerStyle]}
      isVisible={isVisible}
      onBackdropPress={onBackdropPress}
      onRequestClose={onCancel}
      title="Log time">
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
        {Header}
        <SeparatorWithoutMargin />
        {showButtons && (
          <View style={styles.buttons}>
            <InlineTextButton buttonId="LogTimeModal.cancelButton" label="Cancel" onPress={onCancel} />
            {duration ? <Headline color="secondary">{duration}</Headline> : null}
            <TideraButton
              buttonId="LogTimeModal.updateButton"
              disabled={isLoading}
              onPress={onSubmit}
              size="small"
              title={isLoading ? 'Updating...' : 'Update'}
            />
          </View>
        )}
        <SeparatorWithoutMargin />
        <DateTimeField maximumDate={end} minimumDate={start} onChange={onDateChange} value={pickerDate} />
        <TideraButton
          buttonId="LogTimeModal.nowButton"
          containerStyle={styles.now}
          disabled={isLoading || !canBeNow}
          onPress={() => onDateChange(new Date())}
          size="small"
          title="Set to now"
          type="tinted"
        />
        <View style={{ height: bottom }} />
      </ScrollView>
    </TideraModal>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  window: {
    backgroundColor: colors.background.secondary,
    borderTopLeftRadius: borderRadii.xl,
    borderTopRightRadius: borderRadii.xl,
    bottom: 0,
    left: 0,
    maxHeight: '100%',
    position: 'absolute',
    right: 0,
  },
  buttons: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: spacing.m,
  },
  now: { alignSelf: 'center', marginBottom: spacing.m },
}));
