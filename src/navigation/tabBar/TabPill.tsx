/*
 * Draws the visible tabs in equal slots, with an indicator behind them that follows the focused
 * tab or a finger. The slot geometry is computed once here and shared by the indicator, the items
 * and the badges, so that they line up. Positions inside the pill are slots, while the callbacks
 * report indices into the navigator's routes.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FLOATING_TAB_BAR_BORDER_RADIUS, TAB_BAR_CONTENT_HEIGHT } from '@/navigation/core/floatingTabBar';

import { BottomTabBarItem } from './BottomTabBarItem';
import { SELECTION_OVERLAP, type Slots } from './slots';
import { TabBadge } from './TabBadge';
import { tabBarShadow } from './tabBarShadow';
import { tabConfigForIndex } from './tabConfigs';
import { TabItemPressable } from './TabItemPressable';
import { useTabIndicator } from './useTabIndicator';

/**
 * The slot width, the row's padding and the badges' positions all rely on this value, so they have
 * to use the same one.
 */
const CONTENT_PADDING = 10;
const INDICATOR_INSET = 4;

interface TabPillProps extends Pick<BottomTabBarProps, 'state' | 'descriptors'> {
  /**
   * Indices into state.routes in the order shown. Needs at least one entry, since the width is
   * divided by its length.
   */
  visibleRouteIndices: readonly number[];
  width: number;
  /** A tab was pressed. */
  onPress: (routeIndex: number) => void;
  /** The finger let the mark go over a tab. */
  onDrop: (routeIndex: number) => void;
}

/** The tabs on glass, with a mark behind the selected one that a finger can drag to another. */
export function TabPill({ state, descriptors, visibleRouteIndices, width, onPress, onDrop }: TabPillProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A width of 320 and four tabs give slots of (320 - 20) / 4 = 75. The memo holds as long as the
  // caller passes the same visibleRouteIndices array; a new one on each render would make new
  // slots each time.
  const slots: Slots = useMemo(
    () => ({
      visibleRouteIndices,
      contentPadding: CONTENT_PADDING,
      slotWidth: (width - 2 * CONTENT_PADDING) / visibleRouteIndices.length,
    }),
    [visibleRouteIndices, width],
  );
  // Turns a route index into a slot: with [0, 1, 3] visible, route 3 sits in slot 2. If the
  // focused route isn't among the visible ones, indexOf gives -1 and the first slot is used.
  const focusedSlot = Math.max(0, visibleRouteIndices.indexOf(state.index));
  const { indicatorX, indicatorStyle, drag } = useTabIndicator(slots, focusedSlot, onDrop);
  // Keeps the route index beside each route, because after this list is mapped its position tells
  // the slot. An index without a route is skipped.
  const routes = visibleRouteIndices.flatMap((index) => {
    const route = state.routes[index];
    return route ? [{ route, index }] : [];
  });

  // The indicator is rendered before the tabs, so it lies behind them. collapsable={false} keeps
  // Android from flattening away the view that the gesture needs. Badges are placed relative to
  // the pill, outside the padded row, so the padding is added: with slots of 75 the first centre
  // is 10 + 37.5 = 47.5.
  return (
    <View style={[styles.pill, { width }]}>
      <GlassBorder borderRadius={FLOATING_TAB_BAR_BORDER_RADIUS} style={styles.glass}>
        <GestureDetector gesture={drag}>
          <View collapsable={false} style={styles.row}>
            <Animated.View
              style={[styles.indicator, { width: slots.slotWidth + 2 * SELECTION_OVERLAP }, indicatorStyle]}
            />
            {routes.map(({ route, index }, slot) => (
              <TabItemPressable
                key={route.key}
                descriptors={descriptors}
                isFocusedTab={index === state.index}
                onPress={() => onPress(index)}
                route={route}>
                {({ label }) => (
                  <BottomTabBarItem
                    indicatorX={indicatorX}
                    label={label}
                    slot={slot}
                    slots={slots}
                    tabConfig={tabConfigForIndex(index)}
                  />
                )}
              </TabItemPressable>
            ))}
          </View>
        </GestureDetector>
      </GlassBorder>
      {routes.map(({ route }, slot) => (
        <TabBadge
          key={route.key}
          slotCenter={CONTENT_PADDING + (slot + 0.5) * slots.slotWidth}
          tabName={route.name}
        />
      ))}
    </View>
  );
}

/**
 * The indicator's radius is the pill's less the inset, so that their corners run parallel.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  pill: { borderRadius: FLOATING_TAB_BAR_BORDER_RADIUS, ...(!dark && tabBarShadow) },
  glass: {
    backgroundColor: colors.background.secondary,
    ...(!dark && { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.border }),
  },
  row: {
    flexDirection: 'row',
    height: TAB_BAR_CONTENT_HEIGHT,
    paddingHorizontal: CONTENT_PADDING,
  },
  indicator: {
    position: 'absolute',
    top: INDICATOR_INSET,
    bottom: INDICATOR_INSET,
    left: 0,
    borderRadius: FLOATING_TAB_BAR_BORDER_RADIUS - INDICATOR_INSET,
    backgroundColor: dark ? colors.overlay : colors.buttons.tinted.background,
  },
}));
