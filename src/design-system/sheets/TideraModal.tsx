import type { ReactNode } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { Control } from '@/design-system/press/Control';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraToastInstance } from '@/design-system/toast/TideraToastInstance';
import { useModalQueue } from '@/navigation/core/useModalQueue';
import { ModalWindow } from '@/platform/ModalWindow';

interface TideraModalProps extends Omit<ModalProps, 'backdropColor' | 'onDismiss' | 'visible'> {
  isVisible?: boolean;
  children?: ReactNode;
  /** Styles the backdrop. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onBackdropPress?: () => void;
  backdropColor?: string;
  onDismiss?: () => void;
}

/** A plain window over the screen, which shows when its turn in the queue of windows has come. */
export function TideraModal({
  isVisible = false,
  children,
  style,
  contentContainerStyle,
  onBackdropPress,
  backdropColor,
  animationType = 'fade',
  transparent = true,
  onDismiss,
  onRequestClose = onBackdropPress,
  ...props
}: TideraModalProps) {
  const { overlay } = useTheme().colors;
  const queue = useModalQueue(isVisible, onDismiss);
  return (
    <ModalWindow
      {...props}
      animationType={animationType}
      onDismiss={queue.onModalDismiss}
      onRequestClose={onRequestClose}
      transparent={transparent}
      visible={queue.isVisible}>
      <GestureHandlerRootView style={styles.window}>
        <Control
          accessibilityLabel="Close"
          onPress={onBackdropPress}
          style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor || overlay }, style]}
        />
        <View style={contentContainerStyle}>{children}</View>
        {queue.isVisible && <TideraToastInstance />}
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
