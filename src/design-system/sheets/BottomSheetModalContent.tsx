/*
 * Draws the backdrop, the sheet and the area above it that closes it. `useSheetMotion` supplies
 * the gestures and the animated styles, and reports when the sheet has come to rest, has gone or
 * was swiped. A swipe or a press above the sheet only calls the owner; the exit starts when the
 * owner turns `isVisible` to false. The owner must therefore keep this mounted until
 * `onFadeOutAnimationEnd`, or the exit is cut short.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Control } from '@/design-system/press/Control';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraToastInstance } from '@/design-system/toast/TideraToastInstance';
import { LowerEdgeProvider } from '@/navigation/core/lowerEdge';
import { useDialogName } from '@/platform/useDialogName';

import { SheetBody } from './SheetBody';
import { useSheetMotion } from './useSheetMotion';

/**
 * Room left free below the top inset. On a screen 800 high with an inset of 50, the sheet grows to
 * 800 - 50 - 24 = 726 at most.
 */
const SPACE_ABOVE = 24;

export interface BottomSheetModalContentProps {
  isVisible: boolean;
  children?: ReactNode;
  /** The member has swiped the sheet down. It goes only when `isVisible` turns false. */
  onSwipeComplete?: () => void;
  /**
   * Called for a press on the free area above the sheet. Like a swipe, it hides nothing by itself.
   */
  onBackdropPress?: () => void;
  /** The sheet has left: now its window may go. */
  onFadeOutAnimationEnd?: () => void;
  /** The sheet has come to rest. */
  onModalShow?: () => void;
  defaultPadding?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  borderRadius?: number;
  backdropColor?: string;
  /**
   * Only draws the bar. The sheet has its pan gesture either way.
   */
  showTopSwipeBar?: boolean;
  /**
   * Adds the bottom inset below the content. With an inset of 34 the padding is 34, or 34 plus the
   * theme's `l` when `defaultPadding` is on. It replaces the bottom of the default padding, and
   * `contentContainerStyle` can still override it.
   */
  avoidBottomUnsafeArea?: boolean;
}

/** A sheet at the bottom of a window, over a backdrop. It animates itself in and out and follows the finger. */
export function BottomSheetModalContent({
  isVisible,
  children,
  onSwipeComplete,
  onBackdropPress,
  onFadeOutAnimationEnd,
  onModalShow,
  defaultPadding = false,
  contentContainerStyle,
  backgroundColor,
  borderRadius,
  backdropColor,
  showTopSwipeBar = false,
  avoidBottomUnsafeArea = true,
}: BottomSheetModalContentProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const insets = useSafeAreaInsets();
  const { height: screenHeight } = useWindowDimensions();
  const { pan, scroll, scrollOffset, sheetStyle, backdropStyle, onLayout } = useSheetMotion({
    isVisible,
    screenHeight,
    onShown: onModalShow,
    onGone: onFadeOutAnimationEnd,
    onSwipe: onSwipeComplete,
  });
  const view = useRef<View>(null);
  // It gets the ref of the sheet itself, not of the window around it.
  useDialogName(view);
  // Reported by the body and used for `touchAction`, which matters on the web: a body that scrolls
  // leaves vertical panning to the browser, otherwise the gesture gets the touch.
  const [isScrollable, setIsScrollable] = useState(false);
  // Overrides the themed sheet style. The radius is compared with undefined so that 0 still gives
  // square corners, while an empty colour keeps the theme's.
  const shape: ViewStyle = {
    maxHeight: screenHeight - insets.top - SPACE_ABOVE,
    ...(backgroundColor && { backgroundColor }),
    ...(borderRadius !== undefined && {
      borderTopLeftRadius: borderRadius,
      borderTopRightRadius: borderRadius,
    }),
  };

  // While the sheet leaves, the window takes no touches, so a second press can't call the owner
  // again, and the toast is gone at once. The backdrop never takes touches: what looks like a
  // press on it lands on the control that fills the space above the sheet.
  return (
    <LowerEdgeProvider>
      <View accessibilityViewIsModal pointerEvents={isVisible ? 'auto' : 'none'} style={styles.window}>
        <Animated.View
          pointerEvents="none"
          style={[
            StyleSheet.absoluteFill,
            styles.backdrop,
            backdropColor ? { backgroundColor: backdropColor } : null,
            backdropStyle,
          ]}
        />
        <GestureDetector gesture={pan} touchAction={isScrollable ? 'pan-y' : 'none'}>
          <Animated.View onLayout={onLayout} ref={view} style={[styles.sheet, shape, sheetStyle]}>
            {showTopSwipeBar && <View style={styles.grabBar} />}
            <SheetBody
              onScrollableChange={setIsScrollable}
              scroll={scroll}
              scrollOffset={scrollOffset}
              style={[
                defaultPadding && styles.padding,
                avoidBottomUnsafeArea && {
                  paddingBottom: insets.bottom + (defaultPadding ? theme.spacing.l : 0),
                },
                contentContainerStyle,
              ]}>
              {children}
            </SheetBody>
          </Animated.View>
        </GestureDetector>
        <Control accessibilityLabel="Close" onPress={onBackdropPress} style={styles.aboveSheet} />
        {isVisible && <TideraToastInstance bottomOffset={insets.bottom + theme.spacing.sm} />}
      </View>
    </LowerEdgeProvider>
  );
}

/**
 * The backdrop's colour is made by appending the opacity to the hex string, so the theme's black
 * has to be in a form that accepts such a suffix.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  /** The sheet comes before the way to close it, though it stands below. */
  window: { flex: 1, flexDirection: 'column-reverse' },
  aboveSheet: { flex: 1 },
  backdrop: { backgroundColor: colors.black + HexOpacity.percent50 },
  sheet: {
    backgroundColor: dark ? colors.background.secondary : colors.background.primary,
    borderTopLeftRadius: borderRadii.xl,
    borderTopRightRadius: borderRadii.xl,
    overflow: 'hidden',
  },
  grabBar: {
    alignSelf: 'center',
    backgroundColor: colors.text.tertiary,
    borderRadius: 3,
    height: 5,
    marginTop: spacing.s,
    opacity: 0.5,
    width: 36,
  },
  padding: { padding: spacing.m, paddingBottom: spacing.l },
}));
