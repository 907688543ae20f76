/*
 * Lays out the floating bar: the pill of tabs, the separate logging button, the health banner, and
 * the logging menu with its backdrop. A tap on a tab first emits tabPress and navigates only if no
 * listener prevented it, while a drop after dragging navigates directly. The logging button stands
 * for a route of its own but goes through useLoggingTabPress instead. Whether the menu is open
 * comes from a shared store, which the parts behind the menu read as well.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';

import { FloatingHealthBanner } from '@/components/health/FloatingHealthBanner';
import {
  FLOATING_TAB_BAR_BOTTOM_INSET,
  FLOATING_TAB_BAR_EDGE_INSET,
  FLOATING_TAB_BAR_HEIGHT,
  TAB_BAR_CONTENT_HEIGHT,
} from '@/navigation/core/floatingTabBar';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

import { tabStacks } from '../tabStacks';
import { BehindLoggingMenu } from './BehindLoggingMenu';
import { LoggingBottomTabBarItem } from './LoggingBottomTabBarItem';
import { LoggingPopupMenu } from './LoggingPopupMenu';
import { LoggingPopupMenuDismissBackdrop } from './LoggingPopupMenuDismissBackdrop';
import { TabBarFade } from './TabBarFade';
import { TabItemPressable } from './TabItemPressable';
import { TabPill } from './TabPill';
import { useLoggingTabPress } from './useLoggingTabPress';

/** Between the tabs and (+), and between the bar and the menu. */
const GAP = 12;
/**
 * The most width a single tab may claim, so that a few tabs do not stretch across a wide screen.
 */
const WIDEST_SLOT = 110;
const POPUP_BOTTOM_OFFSET = FLOATING_TAB_BAR_HEIGHT + GAP;

/** (+) always opens the menu. */
const SHOULD_REPLAY_LAST_LOG = false;

/** The tab bar floats over the screens. It spans all of the screen, so that the menu and its backdrop lie within it. */
export function BottomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { width } = useWindowDimensions();
  // A Reanimated shared value, handed on as it is: the menu can follow the keyboard without this
  // bar rendering for each frame.
  const { height: keyboardHeight } = useReanimatedKeyboardAnimation();
  const isMenuOpen = useLoggingPopupMenuState((menu) => menu.isOpen);
  const onLoggingTabPress = useLoggingTabPress(SHOULD_REPLAY_LAST_LOG);

  const navigateToRouteIndex = useCallback(
    (index: number) => {
      const name = state.routeNames[index];
      // The target makes this tab navigator handle the action, not one nested in it or around it.
      // An index without a route name does nothing.
      if (name) navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    },
    [navigation, state.key, state.routeNames],
  );
  const pressTab = (index: number) => {
    const target = state.routes[index]?.key;
    // The stack of the focused tab hears it too, and goes back to its first screen.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    // Another tab gains focus here. For the tab already in focus, navigate leaves the focus as it
    // is, and the effect comes from the event above.
    if (!defaultPrevented) navigateToRouteIndex(index);
  };

  // These are positions in routeNames, not a count of slots. If the third of five names is no key
  // of tabStacks, the result is [0, 1, 3, 4], so a slot must be looked up here before it is used
  // as a route index.
  const visibleRouteIndices = useMemo(
    () => state.routeNames.flatMap((name, index) => (name in tabStacks ? [index] : [])),
    [state.routeNames],
  );
  // What is left beside both edges, the logging button and the gap. Were that 282, three tabs
  // would ask for 330 and get 282, while two would get their full 220.
  const room = width - 2 * FLOATING_TAB_BAR_EDGE_INSET - TAB_BAR_CONTENT_HEIGHT - GAP;
  const loggingRoute = state.routes.find(({ name }) => name === 'UseLoggingInstead');

  // Later siblings lie over earlier ones. The backdrop therefore covers the tabs and the banner
  // but not the logging button or the menu. With box-none the full-screen container takes no
  // touches itself and lets them through to the screens.
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <TabBarFade />
      <BehindLoggingMenu pointerEvents="box-none" style={styles.banner}>
        <FloatingHealthBanner isTodayTab={state.routeNames[state.index] === 'NowTab'} />
      </BehindLoggingMenu>
      <BehindLoggingMenu pointerEvents="box-none" style={styles.row}>
        <TabPill
          descriptors={descriptors}
          onDrop={navigateToRouteIndex}
          onPress={pressTab}
          state={state}
          visibleRouteIndices={visibleRouteIndices}
          width={Math.min(room, visibleRouteIndices.length * WIDEST_SLOT)}
        />
      </BehindLoggingMenu>
      <LoggingPopupMenuDismissBackdrop />
      {loggingRoute && (
        <View style={styles.loggingButton}>
          <TabItemPressable
            descriptors={descriptors}
            isExpanded={isMenuOpen}
            onPress={onLoggingTabPress}
            route={loggingRoute}>
            {({ held }) => <LoggingBottomTabBarItem held={held} />}
          </TabItemPressable>
        </View>
      )}
      <LoggingPopupMenu
        keyboardHeight={keyboardHeight}
        popupBottomOffset={POPUP_BOTTOM_OFFSET}
        style={styles.menu}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: FLOATING_TAB_BAR_EDGE_INSET,
    right: FLOATING_TAB_BAR_EDGE_INSET,
    bottom: FLOATING_TAB_BAR_BOTTOM_INSET,
    flexDirection: 'row',
  },
  banner: {
    position: 'absolute',
    left: FLOATING_TAB_BAR_EDGE_INSET,
    right: FLOATING_TAB_BAR_EDGE_INSET,
    bottom: FLOATING_TAB_BAR_HEIGHT,
  },
  loggingButton: {
    position: 'absolute',
    right: FLOATING_TAB_BAR_EDGE_INSET,
    bottom: FLOATING_TAB_BAR_BOTTOM_INSET,
    width: TAB_BAR_CONTENT_HEIGHT,
    height: TAB_BAR_CONTENT_HEIGHT,
  },
  menu: { position: 'absolute', left: 0, right: 0, bottom: POPUP_BOTTOM_OFFSET, alignItems: 'center' },
});
