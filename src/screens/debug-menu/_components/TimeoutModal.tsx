import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useModalQueue } from '@/navigation/core/useModalQueue';
import { ModalWindow } from '@/platform/ModalWindow';

interface TimeoutModalProps extends Omit<ComponentProps<typeof ModalWindow>, 'visible'> {
  isVisible: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A plain window that does not tell the queue when it has gone, so that the next one waits for a while. */
export function TimeoutModal({ isVisible, contentContainerStyle, children, ...props }: TimeoutModalProps) {
  const queue = useModalQueue(isVisible);
  return (
    <ModalWindow {...props} visible={queue.isVisible}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <View style={contentContainerStyle}>{children}</View>
      </GestureHandlerRootView>
    </ModalWindow>
  );
}
