/*
 * Shows a React Native window through a shared queue: `isVisible` is only a request, and the
 * window opens on the queue's own flag. Inside, the content comes first and a full-size "Close"
 * control lies behind it as the backdrop, so presses beside the content reach `onBackdropPress`.
 * Gestures get their own root view here, since a native window stands outside the app's root.
 */
import { type ReactNode, useRef } from 'react';
import {
  type ModalProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { Control } from '@/design-system/press/Control';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraToastInstance } from '@/design-system/toast/TideraToastInstance';
import { LowerEdgeProvider } from '@/navigation/core/lowerEdge';
import { useModalQueue } from '@/navigation/core/useModalQueue';
import { ModalWindow } from '@/platform/ModalWindow';
import { useDialogName } from '@/platform/useDialogName';

/**
 * `visible` and `onDismiss` are taken out of the native props because the queue stands between the
 * caller and the window.
 */
interface TideraModalProps extends Omit<ModalProps, 'backdropColor' | 'onDismiss' | 'visible'> {
  isVisible?: boolean;
  /** What a browser calls the window when no title stands in it. */
  title?: string;
  children?: ReactNode;
  /** Styles the backdrop. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Also answers the system's request to close, such as Android's back button, unless
   * `onRequestClose` is given.
   */
  onBackdropPress?: () => void;
  backdropColor?: string;
  onDismiss?: () => void;
}

/**
 * The ref is set after the spread, so the name is attached to this very view.
 */
function Content({ title, ...props }: ViewProps & { title?: string }) {
  const view = useRef<View>(null);
  useDialogName(view, title);
  return <View {...props} ref={view} />;
}

/** A plain window over the screen, which shows when its turn in the queue of windows has come. */
export function TideraModal({
  isVisible = false,
  title,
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
  // Everything about visibility below reads `queue.isVisible`. The toast host is mounted by the
  // same flag, so a window that is still waiting its turn does not hold one.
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
        <LowerEdgeProvider>
          <Content style={contentContainerStyle} title={title}>
            {children}
          </Content>
          <Control
            accessibilityLabel="Close"
            onPress={onBackdropPress}
            style={[
              StyleSheet.absoluteFill,
              styles.backdrop,
              { backgroundColor: backdropColor || overlay },
              style,
            ]}
          />
          {queue.isVisible && <TideraToastInstance />}
        </LowerEdgeProvider>
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  /** Last for a screen reader, and behind all the same. */
  backdrop: { zIndex: -1 },
});
