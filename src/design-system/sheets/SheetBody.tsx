/*
 * Measures a sheet's content against the room it gets, and turns scrolling on only when the
 * content is taller. The result goes up through `onScrollableChange`, and the scroll position goes
 * into a shared value that a drag handler can read without a render.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector, type NativeGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';

interface SheetBodyProps {
  children: ReactNode;
  /**
   * Has to be the same gesture object the sheet's pan is declared simultaneous with, or the two
   * would compete for the finger.
   */
  scroll: NativeGesture;
  scrollOffset: SharedValue<number>;
  onScrollableChange: (isScrollable: boolean) => void;
  style: StyleProp<ViewStyle>;
}

/** What is in a sheet. It scrolls only when the sheet has no room left to grow. */
export function SheetBody({ children, scroll, scrollOffset, onScrollableChange, style }: SheetBodyProps) {
  const [heights, setHeights] = useState({ view: 0, content: 0 });
  // The spare point absorbs rounding in layout: content of 500.6 in a view of 500 stays still, 502
  // scrolls. Before both sizes are known it is 0 > 1, so false.
  const isScrollable = heights.content > heights.view + 1;
  // Also runs when the callback's identity changes, so a stable function avoids repeated reports.
  useEffect(() => onScrollableChange(isScrollable), [isScrollable, onScrollableChange]);
  // The two sizes arrive in separate events, in either order, so each is merged into the last
  // state.
  const measure = (next: Partial<typeof heights>) => setHeights((last) => ({ ...last, ...next }));
  const onScroll = useAnimatedScrollHandler((event) => scrollOffset.set(event.contentOffset.y));
  return (
    <GestureDetector gesture={scroll}>
      <Animated.ScrollView
        bounces={false}
        contentContainerStyle={style}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={(_, content) => measure({ content })}
        onLayout={({ nativeEvent }) => measure({ view: nativeEvent.layout.height })}
        onScroll={onScroll}
        overScrollMode="never"
        scrollEnabled={isScrollable}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.body}>
        {children}
      </Animated.ScrollView>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ body: { flexGrow: 0, flexShrink: 1 } });
