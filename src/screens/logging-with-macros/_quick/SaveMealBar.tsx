/*
 * Draws the time button and the save button on a gradient, for both quick modes. Time and picker
 * are wired to the store here, while the parent supplies the save action and decides whether it is
 * enabled.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { LogTimeButton } from '@/components/entries/LogTimeButton';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

import { ADD_ITEMS_MODE_SELECTOR_HEIGHT } from '../_utils/loggingHeights';

/** How much room the modes take at the bottom of a quick log. */
export const QUICK_LOG_MODE_SELECTOR_FOOTER_OFFSET = ADD_ITEMS_MODE_SELECTOR_HEIGHT;

interface SaveMealBarProps {
  buttonId: string;
  disabled?: boolean;
  /**
   * A callback that returns a promise fits as well; its result is ignored.
   */
  onSave: () => void;
}

/** When the meal was eaten, and the button that saves it. What scrolls behind fades out. */
export function SaveMealBar({ buttonId, disabled, onSave }: SaveMealBarProps) {
  const { colors } = useTheme();
  const logTimestamp = useQuickLoggingWithMacrosState((state) => state.logTimestamp);
  const showLogTimePicker = useQuickLoggingWithMacrosState((state) => state.showLogTimePicker);
  // An opacity suffix is appended to this colour, so it has to be a hex string without an alpha
  // part. The gradient turns solid at 0.3: in a bar 200 high, everything from 60 down is opaque.
  const ground = colors.background.primary;
  return (
    <AboveKeyboardView pointerEvents="box-none">
      <LinearGradient
        colors={[ground + HexOpacity.percent0, ground, ground]}
        locations={[0, 0.3, 1]}
        pointerEvents="box-none"
        style={styles.bar}>
        <LogTimeButton
          buttonId="QuickLogReview.LogTimeButton"
          logTimestamp={logTimestamp}
          onPress={showLogTimePicker}
        />
        <TideraButton
          buttonId={buttonId}
          disabled={disabled}
          onPress={onSave}
          size="medium"
          title="Save meal"
        />
      </LinearGradient>
    </AboveKeyboardView>
  );
}

/**
 * The mode selector lies over the bottom of the bar, so the padding lifts the buttons above it by
 * a further 12.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    gap: 12,
    paddingBottom: QUICK_LOG_MODE_SELECTOR_FOOTER_OFFSET + 12,
    paddingTop: 32,
  },
});
