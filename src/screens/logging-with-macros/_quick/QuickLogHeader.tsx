/*
 * Draws the floating row at the top of the quick log and decides what its close button does.
 * Closing either goes to a handler from the parent or navigates back, where the leave guard may
 * still step in. The help button opens the onboarding video through the store, and the selector in
 * the middle hands the chosen kind of log to the navigation hook.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoggingLogTypeSelector } from '@/components/entries/LoggingLogTypeSelector';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useOpenOtherLog } from '../_utils/useOpenOtherLog';

/**
 * Both round buttons share this size, which keeps the stretching selector between them centred.
 */
const BUTTON = 36;

interface QuickLogHeaderProps {
  closeHandler?: () => void;
  /**
   * Changes the icon alone; what a press does depends on closeHandler.
   */
  showMinimizeIconForCloseButton?: boolean;
}

/** Floats over the quick log: the way out, the other kinds of log, and help. */
export function QuickLogHeader({
  closeHandler,
  showMinimizeIconForCloseButton = false,
}: QuickLogHeaderProps) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const openOtherLog = useOpenOtherLog();
  const showOnboardingVideo = useQuickLoggingWithMacrosState((state) => state.showOnboardingVideo);

  function close() {
    // A handler replaces navigation entirely, so the screen stays mounted.
    if (closeHandler) {
      closeHandler();
      posthogCapture('Quick Logging - Close Camera Button Tapped');
      return;
    }
    // Read at the moment of the press, so the header need not redraw as the input changes.
    const { derived } = useQuickLoggingWithMacrosState.getState();
    // With unsaved changes goBack leads to a question that can be cancelled, so the press is not
    // counted as a close here. The guard records its own event on discard.
    if (!derived.hasUnsavedChanges) posthogCapture('Quick Logging - Close Button Tapped');
    navigation.goBack();
  }

  // An inset of 47 puts the row at 51; without an inset it sits at 10. Touches between the buttons
  // pass through to the content below, thanks to box-none.
  return (
    <View pointerEvents="box-none" style={[styles.header, { top: top ? top + 4 : 10 }]}>
      <GlassCircleButton
        accessibilityLabel="Close"
        buttonId="QuickLogging.closeButton"
        diameter={BUTTON}
        icon={showMinimizeIconForCloseButton ? 'expand-more' : 'close'}
        onPress={close}
      />
      <View pointerEvents="box-none" style={styles.tabs}>
        <LoggingLogTypeSelector activeType="food" onSelectType={openOtherLog} />
      </View>
      <GlassCircleButton
        accessibilityLabel="How quick logging works"
        buttonId="QuickLogging.helpButton"
        diameter={BUTTON}
        icon="help-outline"
        onPress={showOnboardingVideo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    left: 16,
    position: 'absolute',
    right: 16,
  },
  tabs: { flex: 1 },
});
