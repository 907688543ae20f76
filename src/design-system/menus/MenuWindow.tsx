/*
 * Shows a menu in a modal window for as long as `trigger` is set, and tells the outcome only after
 * that window has gone. A row, the backdrop and the system's request to close all lead to `close`,
 * which notes the choice, if there is one, and calls `onClose`. The owner must then clear the
 * trigger, or the window stays. Once it is dismissed, `report` reads the note and calls either
 * `onChoose` or `onCancel`. The position depends on the measured height of the rows, so it is
 * worked out again after their first layout.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn, ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { ModalWindow } from '@/platform/ModalWindow';
import { useDialogName } from '@/platform/useDialogName';

import type { MenuAction } from './MenuAction';
import { MenuRows } from './MenuRows';
import { openMenus } from './openMenus';
import { placeMenu } from './placeMenu';

const WIDTH = 240;
const WIDTH_FOR_LARGE_TEXT = 300;

interface MenuWindowProps {
  /** Where the trigger stands; without it there is no menu. */
  trigger: LayoutRectangle | undefined;
  /** What the menu is for. */
  title?: string;
  actions: readonly MenuAction[];
  onClose: () => void;
  /** Called when the menu has gone, so that another window may open. */
  onChoose: (action: MenuAction) => void;
  onCancel?: () => void;
}

/** The app's menu: a list of actions beside its trigger, over everything else. */
export function MenuWindow({
  trigger,
  title = 'Menu',
  actions,
  onClose,
  onChoose,
  onCancel,
}: MenuWindowProps) {
  const styles = createStyles(useTheme());
  const insets = useSafeAreaInsets();
  const screen = useWindowDimensions();
  const width = useIsTextLarge() ? WIDTH_FOR_LARGE_TEXT : WIDTH;
  // Zero until the rows have been laid out, and until then no `maxHeight` is set. The value
  // outlasts a closing and serves as the first guess at the next opening, until the new layout
  // corrects it.
  const [height, setHeight] = useState(0);
  const menu = useRef<View>(null);
  useDialogName(menu, title);
  // Carries the choice from the press to the dismissal, across the renders in between. Being a
  // ref, it causes none itself.
  const chosen = useRef<MenuAction>(undefined);
  const isOpen = trigger !== undefined;
  // What `add` returns becomes the effect's cleanup, so it runs when the menu closes and also when
  // the component is unmounted while open.
  useEffect(() => (isOpen ? openMenus.add() : undefined), [isOpen]);

  // Without an action it counts as leaving the menu, which `report` turns into `onCancel`.
  const close = (action?: MenuAction) => {
    chosen.current = action;
    onClose();
  };
  const report = () => {
    if (chosen.current) onChoose(chosen.current);
    else onCancel?.();
    // Emptied so that a window which the owner later closes by clearing the trigger is not
    // reported with the old choice.
    chosen.current = undefined;
  };
  // Sits on the view inside the ScrollView, so it gives the full height of the rows even where
  // `maxHeight` shows only part of them.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  // Undefined as soon as the trigger is cleared, so the menu leaves the tree at once, while the
  // modal window may still be closing.
  const place =
    trigger && placeMenu(trigger, { width, height }, { ...screen, top: insets.top, bottom: insets.bottom });

  return (
    <ModalWindow
      onDismiss={report}
      onRequestClose={() => close()}
      statusBarTranslucent
      transparent
      visible={isOpen}>
      <GestureHandlerRootView style={StyleSheet.absoluteFill}>
        {place && (
          <Animated.View
            accessibilityRole="menu"
            accessibilityViewIsModal
            entering={FadeIn.duration(120).reduceMotion(ReduceMotion.Never)}
            ref={menu}
            style={[
              styles.menu,
              { left: place.left, top: place.top, width },
              height ? { maxHeight: place.maxHeight } : null,
            ]}>
            <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
              <View onLayout={measure} style={styles.rows}>
                <MenuRows actions={actions} onChoose={close} />
              </View>
            </ScrollView>
          </Animated.View>
        )}
        <Control
          accessibilityLabel="Close menu"
          onPress={() => close()}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  menu: {
    backgroundColor: dark ? colors.background.tertiary : colors.background.secondary,
    borderColor: colors.glassBorder.edge,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    boxShadow: '0 12px 32px rgba(0, 0, 0, 0.28)',
    overflow: 'hidden',
    position: 'absolute',
  },
  /** Last for a screen reader, and behind all the same. */
  backdrop: { zIndex: -1 },
  rows: { paddingVertical: spacing.xs },
}));
