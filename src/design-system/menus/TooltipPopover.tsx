/*
 * Shows a bubble with an arrow beside another view, in a modal window. Once the queue lets the
 * window show, an effect measures the view behind `from`; until that answer arrives nothing but
 * the backdrop is drawn. `placeMenu` then turns the anchor and the bubble's height into a
 * position, and the bubble's own layout feeds its real height back, so the place is worked out
 * again. A press on the backdrop only calls `onRequestClose`: the parent has to set `isVisible` to
 * false.
 */
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn, ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { Control } from '@/design-system/press/Control';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { useModalQueue } from '@/navigation/core/useModalQueue';
import { measureInWindow } from '@/platform/measureInWindow';
import { ModalWindow } from '@/platform/ModalWindow';
import { useDialogName } from '@/platform/useDialogName';

import { placeMenu } from './placeMenu';

/** For the view that a tooltip points at, so that it stays one that can be measured. */
export const TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS = DevicePlatform.isAndroid
  ? { collapsable: false, renderToHardwareTextureAndroid: true }
  : {};

const WIDTH = 260;
/**
 * Side of the square that is turned by 45 degrees. Half of it sticks out of the bubble, and the
 * bubble, drawn after it, covers the other half.
 */
const ARROW = 12;

interface TooltipPopoverProps {
  isVisible?: boolean;
  /** What it points at. */
  from: RefObject<View | null>;
  /**
   * Shown only when `children` is null or undefined.
   */
  message?: string;
  children?: ReactNode;
  onRequestClose?: () => void;
  onOpenComplete?: () => void;
  /**
   * Goes to the queue, whereas `onOpenComplete` goes to the window's `onShow`.
   */
  onCloseComplete?: () => void;
}

/** A bubble that explains what it points at. It shows when its turn in the queue of windows has come. */
export function TooltipPopover({
  isVisible = false,
  from,
  message,
  children,
  onRequestClose,
  onOpenComplete,
  onCloseComplete,
}: TooltipPopoverProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The window and the measuring follow `queue.isVisible`, so `isVisible` alone is just a request.
  const queue = useModalQueue(isVisible, onCloseComplete);
  const screen = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const bubble = useRef<View>(null);
  useDialogName(bubble);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  // Zero until the first layout, so the first placing counts the arrow alone. A tall bubble near
  // the lower edge can turn upwards once its height is known.
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (queue.isVisible)
      measureInWindow(from.current, (x, y, width, tall) => setAnchor({ x, y, width, height: tall }));
  }, [from, queue.isVisible]);

  // The trigger handed over is as wide as the bubble and centred on the anchor, so aligning left
  // or right gives the same place. With a screen 400 wide and an anchor at x 300, width 40, the
  // centre is 320 and the left edge 190, which is held back to 400 - 260 - 8 = 132.
  const place =
    anchor &&
    placeMenu(
      { ...anchor, x: anchor.x + anchor.width / 2 - WIDTH / 2, width: WIDTH },
      { width: WIDTH, height: height + ARROW },
      { ...screen, top: insets.top, bottom: insets.bottom },
    );
  // Counted from the bubble's left edge, so the arrow still points at the anchor's centre when the
  // bubble was pushed in from the screen's edge: 320 - 132 - 6 = 182 in that case.
  const arrowLeft = anchor && place ? anchor.x + anchor.width / 2 - place.left - ARROW / 2 : 0;
  return (
    <ModalWindow
      onDismiss={queue.onModalDismiss}
      onRequestClose={onRequestClose}
      onShow={onOpenComplete}
      statusBarTranslucent
      transparent
      visible={queue.isVisible}>
      <GestureHandlerRootView style={styles.backdrop}>
        {place && (
          <Animated.View
            accessibilityViewIsModal
            entering={FadeIn.duration(150).reduceMotion(ReduceMotion.Never)}
            style={[
              styles.place,
              { left: place.left, top: place.top + (place.opensUpwards ? 0 : ARROW / 2) },
            ]}>
            <View
              style={[
                styles.arrow,
                { left: arrowLeft },
                place.opensUpwards ? { bottom: -ARROW / 2 } : { top: -ARROW / 2 },
              ]}
            />
            <View
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              ref={bubble}
              style={styles.bubble}>
              {children ?? (
                <View style={styles.message}>
                  <Headline style={styles.text}>{message}</Headline>
                </View>
              )}
            </View>
          </Animated.View>
        )}
        <Control
          accessibilityLabel="Close"
          onPress={onRequestClose}
          style={[StyleSheet.absoluteFill, styles.behind]}
        />
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  backdrop: { backgroundColor: colors.black + HexOpacity.percent30, flex: 1 },
  /** Last for a screen reader, and behind all the same. */
  behind: { zIndex: -1 },
  place: { position: 'absolute', width: WIDTH },
  bubble: { backgroundColor: colors.white, borderRadius: 16, overflow: 'hidden' },
  arrow: {
    backgroundColor: colors.white,
    height: ARROW,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: ARROW,
  },
  message: { padding: 12 },
  text: { color: colors.black },
}));
