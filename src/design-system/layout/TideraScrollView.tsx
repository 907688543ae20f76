/*
 * Wraps a scroll view and adds what screens share: indicators that suit the theme and flash after
 * mounting, and room for the floating tab bar. It can also measure itself to make its content at
 * least as high. A caller's `onLayout` and bottom padding are built upon, not replaced.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type ScrollView as PlainScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';
import { runWhenIdle } from '@/lib/runWhenIdle';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';

import { tideraScrollViewIndicatorProps } from './tideraScrollViewIndicatorProps';

/**
 * Counts from the moment `runWhenIdle` calls back, not from mounting.
 */
const FLASH_DELAY_MS = 350;

export interface TideraScrollViewProps extends ScrollViewProps {
  ref?: Ref<PlainScrollView>;
  /** Lets scroll events drive motion on the animation thread. */
  shouldUseAnimatedScrollView?: boolean;
  /** Dark scroll indicators in the dark theme too. */
  lightTheme?: boolean;
  flashScrollIndicatorsOnMount?: boolean;
  /**
   * Takes effect after the first layout; until then the height is unknown and the content keeps
   * its natural size.
   */
  makeContentContainerAtLeastSameHeightAsScrollView?: boolean;
}

/** The scroll view of screens. Its content ends clear of the floating tab bar. */
export function TideraScrollView({
  ref,
  shouldUseAnimatedScrollView = false,
  lightTheme = false,
  flashScrollIndicatorsOnMount = true,
  makeContentContainerAtLeastSameHeightAsScrollView: shouldFill = false,
  contentContainerStyle,
  horizontal = false,
  onLayout,
  scrollIndicatorInsets,
  style,
  ...props
}: TideraScrollViewProps) {
  const { dark } = useTheme();
  const tabBarHeight = useFloatingTabBarHeight();
  const [height, setHeight] = useState<number>();
  const view = useRef<PlainScrollView>(null);
  // The component needs the view itself to flash the indicators, so it keeps its own ref and hands
  // the same view on to the caller's.
  useImperativeHandle<PlainScrollView | null, PlainScrollView | null>(ref, () => view.current);

  useEffect(() => {
    if (!flashScrollIndicatorsOnMount) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = runWhenIdle(() => {
      timer = setTimeout(() => view.current?.flashScrollIndicators(), FLASH_DELAY_MS);
    });
    // The timer exists only once the idle callback has run, so both stages need cancelling;
    // clearing an undefined timer does nothing.
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, [flashScrollIndicatorsOnMount]);

  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    // Stored only where it is needed, which spares other scroll views a second render.
    if (shouldFill) setHeight(event.nativeEvent.layout.height);
  };
  // The clearance below replaces the caller's bottom padding, so that padding is looked up here,
  // the most specific key first, and added. `paddingVertical: 16` with a tab bar of 80 gives 96.
  const { paddingBottom, paddingVertical, padding } = StyleSheet.flatten(contentContainerStyle) ?? {};
  // A missing padding, or one that is no plain number such as "5%", counts as 0.
  const ownPadding = Number(paddingBottom ?? paddingVertical ?? padding) || 0;
  // Without a tab bar, or when scrolling sideways, this is `false` and the caller's padding stands
  // as it is.
  const clearance = !horizontal && tabBarHeight > 0 && { paddingBottom: ownPadding + tabBarHeight };

  const View = shouldUseAnimatedScrollView ? Animated.ScrollView : ScrollView;
  return (
    <View
      {...tideraScrollViewIndicatorProps}
      contentContainerStyle={[shouldFill && { minHeight: height }, contentContainerStyle, clearance]}
      horizontal={horizontal}
      indicatorStyle={lightTheme || !dark ? 'black' : 'white'}
      scrollIndicatorInsets={{
        ...tideraScrollViewIndicatorProps.scrollIndicatorInsets,
        ...scrollIndicatorInsets,
      }}
      {...props}
      onLayout={measure}
      ref={view}
      style={[styles.fill, style]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
