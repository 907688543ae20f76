/*
 * Puts the month calendar into a bottom sheet within a modal window. The calendar store decides
 * whether it is open; backdrop, swipe and the system's request to close all go through the same
 * function, which changes the store and lets the sheet follow.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { BottomSheetModalContent } from '@/design-system/sheets/BottomSheetModalContent';
import { useNativeModalVisibility } from '@/design-system/sheets/useNativeModalVisibility';
import { ModalWindow } from '@/platform/ModalWindow';

import { TideraCalendarComponent } from './TideraCalendarComponent';

/**
 * Without the bottom inset, which is added to it: an inset of 34 makes the content 559 high.
 */
const HEIGHT = 525;

/**
 * Also drops the callback of whoever wanted a day picked. If it stayed, a tap in a month opened
 * later would go to that callback instead of selecting the day.
 */
function close(): void {
  const { setIsVisible, setOnDateSelected } = useCalendarStore.getState();
  void setIsVisible(false);
  setOnDateSelected(undefined);
}

/** The month in a sheet, while the calendar store shows it. */
export function TideraCalendar({ selectedDay }: { selectedDay: SharedValue<string> }) {
  // Screens under this one have a month of their own; only the upper one's is seen.
  const isOfUpperScreen = useIsFocused();
  const isVisible = useCalendarStore((state) => state.isVisible) && isOfUpperScreen;
  const { bottom } = useSafeAreaInsets();
  // The window follows `modalVisible` and the sheet `isVisible`, so the sheet can fade out before
  // its window goes. The end of the fade and the dismissal of the window both report back here.
  const { modalVisible, notifyExitAnimationComplete } = useNativeModalVisibility(isVisible);
  return (
    <ModalWindow
      animationType="none"
      onDismiss={notifyExitAnimationComplete}
      onRequestClose={close}
      transparent
      visible={modalVisible}>
      <GestureHandlerRootView style={styles.window}>
        <BottomSheetModalContent
          contentContainerStyle={{ height: HEIGHT + bottom, paddingBottom: 0, paddingTop: 4 }}
          isVisible={isVisible}
          onBackdropPress={close}
          onFadeOutAnimationEnd={notifyExitAnimationComplete}
          onSwipeComplete={close}
          showTopSwipeBar>
          <TideraCalendarComponent selectedDay={selectedDay} />
        </BottomSheetModalContent>
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
