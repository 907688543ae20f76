import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useModalQueue } from '@/navigation/core/useModalQueue';
import { ModalWindow } from '@/platform/ModalWindow';

import { BottomSheetModalContent, type BottomSheetModalContentProps } from './BottomSheetModalContent';
import { useNativeModalVisibility } from './useNativeModalVisibility';

export interface BottomSheetModalProps extends Omit<
  BottomSheetModalContentProps,
  'isVisible' | 'onFadeOutAnimationEnd'
> {
  isVisible?: boolean;
  onDismiss?: () => void;
  /** Called once after each time the sheet was shown, when its window has gone. */
  onClosed?: () => void;
  /** A promotion: all of them together share one showing in 72 hours. */
  countedPromo?: boolean;
  /** What the phone's way back does in place of a press on the backdrop. */
  onRequestClose?: () => void;
}

/** The app's sheet. It shows when its turn in the queue of windows has come. */
export function BottomSheetModal({
  isVisible = false,
  onDismiss,
  onClosed,
  countedPromo,
  onRequestClose,
  ...content
}: BottomSheetModalProps) {
  const queue = useModalQueue(isVisible, onDismiss, { countedPromo });
  const cycle = useRef({ number: 0, hasFired: true });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestOnClosed = useRef(onClosed);
  useEffect(() => {
    latestOnClosed.current = onClosed;
  });

  useLayoutEffect(() => {
    if (!queue.isVisible) return;
    cycle.current = { number: cycle.current.number + 1, hasFired: false };
    clearTimeout(timer.current);
  }, [queue.isVisible]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const fireOnce = useCallback(() => {
    if (cycle.current.hasFired) return;
    cycle.current.hasFired = true;
    latestOnClosed.current?.();
  }, []);
  const onAfterNativeModalHidden = useCallback(() => {
    const { number } = cycle.current;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (cycle.current.number === number) fireOnce();
    }, 0);
  }, [fireOnce]);
  const { modalVisible, notifyExitAnimationComplete } = useNativeModalVisibility(queue.isVisible, {
    onAfterNativeModalHidden,
  });

  const reportDismissal = () => {
    queue.onModalDismiss();
    if (!queue.isVisible) fireOnce();
  };
  return (
    <ModalWindow
      onDismiss={reportDismissal}
      onRequestClose={onRequestClose ?? content.onBackdropPress}
      presentationStyle="overFullScreen"
      statusBarTranslucent
      transparent
      visible={modalVisible}>
      <GestureHandlerRootView style={styles.window}>
        <BottomSheetModalContent
          {...content}
          isVisible={queue.isVisible}
          onFadeOutAnimationEnd={notifyExitAnimationComplete}
        />
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
