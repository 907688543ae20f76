/*
 * Draws the bar at the foot of the form, with the time on the left and the save button on the
 * right. The times, the type and the saving state come from the form's content as props. Pressing
 * the time goes through the shared actions and asks for the time selector, while pressing the
 * button calls the save function it was given.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LogTimeButton } from '@/components/entries/LogTimeButton';
import { formattedDurationForExercise } from '@/data/entries/formattedDurationForExercise';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsKeyboardShown } from '@/lib/hooks/useIsKeyboardShown';

import { useLoggingNonFoodActions } from '../_data/LoggingNonFoodFormProvider';

interface LoggingNonFoodBottomSectionProps {
  timestamp: number;
  /**
   * May be null or left out for a log without an end. It is used here just for the duration next
   * to the time.
   */
  endTimestamp?: number | null;
  type: string;
  addOrEditLog: () => void;
  /**
   * True blocks the button and changes its title to 'Saving...', so one flag both tells the member
   * and stops a second press.
   */
  loading: boolean;
}

/** When the log was, and the way to save it. Stays above the keyboard. */
export const LoggingNonFoodBottomSection = memo(function LoggingNonFoodBottomSection({
  timestamp,
  endTimestamp,
  type,
  addOrEditLog,
  loading,
}: LoggingNonFoodBottomSectionProps) {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is kept free just while the keyboard is hidden. With an inset of 34 the bar
  // gets a margin of 34, and none once the keyboard shows, as the margin would then leave a gap
  // above the keys.
  const isKeyboardShown = useIsKeyboardShown();
  const { displayTimeSelector } = useLoggingNonFoodActions();
  return (
    <View style={[styles.bar, !isKeyboardShown && { marginBottom: bottom }]}>
      <LogTimeButton
        buttonId="loggingV3Step1BottomSection.changeTimeButton"
        duration={formattedDurationForExercise(type, timestamp, endTimestamp, true)}
        logTimestamp={timestamp}
        onPress={displayTimeSelector}
        style={styles.time}
      />
      <TideraButton
        buttonId="loggingV3Step1BottomSection.nextButton"
        disabled={loading}
        onPress={addOrEditLog}
        size="medium"
        title={loading ? 'Saving...' : 'Save'}
      />
    </View>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    justifyContent: 'space-between',
    ...pagePadding,
  },
  time: { flexShrink: 1 },
}));
