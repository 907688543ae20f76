/*
 * Lays the mode buttons out in a horizontal list that scrolls only when they don't fit. The widths
 * of list and content are reported separately, and only when both are known does the list scroll
 * to the selected button. If there is more than fits, the scroll indicator flashes once the app is
 * idle. Presses go through one lasting callback, so the buttons aren't drawn anew without need.
 */
import { selectionAsync } from 'expo-haptics';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { logger } from '@/lib/instrumentation/logger';
import { runWhenIdle } from '@/lib/runWhenIdle';
import type { LogInputMode } from '@/navigation/core/logInputModes';

import { InputModeButton } from './InputModeButton';

const FLASH_AFTER_MS = 350;

interface LoggingInputModeSelectorProps {
  modes: readonly LogInputMode[];
  selectedMode?: LogInputMode;
  onSelectMode: (mode: LogInputMode) => void;
  style?: StyleProp<ViewStyle>;
  buttonIdPrefix?: string;
}

/** The ways to add items, side by side. On a narrow screen they scroll. */
export function LoggingInputModeSelector({
  modes,
  selectedMode,
  onSelectMode,
  style,
  buttonIdPrefix = 'LoggingInputModeSelector',
}: LoggingInputModeSelectorProps) {
  const list = useRef<FlatList<LogInputMode>>(null);
  // Kept in a ref because the two widths arrive in either order, and one alone is no reason to
  // render. Zero means not measured yet.
  const widths = useRef({ list: 0, content: 0 });
  const hasScrolled = useRef(false);
  const [isMeasured, setIsMeasured] = useState(false);
  const [canScroll, setCanScroll] = useState(false);

  // Lets select stay the same function for good and still call the newest onSelectMode, even if
  // the parent passes a new one on every render.
  const latest = useRef(onSelectMode);
  latest.current = onSelectMode;
  const select = useCallback((mode: LogInputMode) => {
    void selectionAsync();
    latest.current(mode);
  }, []);

  const measure = (measured: { list: number } | { content: number }) => {
    // Object.assign writes the new width into the ref and returns both. A list of 320 with content
    // of 320.5 stays fixed, while content of 410 makes it scroll.
    const { list: visible, content } = Object.assign(widths.current, measured);
    if (!visible || !content) return;
    // Half a point more is rounding.
    if (content > visible + 1) setCanScroll(true);
    setIsMeasured(true);
  };

  // Is -1 when nothing is selected or the mode isn't offered here, and then the list stays where
  // it is.
  const index = selectedMode ? modes.indexOf(selectedMode) : -1;
  useEffect(() => {
    if (!isMeasured || index < 0) return;
    // A viewPosition of 0.5 brings the button to the middle. The first time the list jumps there,
    // and later changes are animated.
    list.current?.scrollToIndex({ animated: hasScrolled.current, index, viewPosition: 0.5 });
    hasScrolled.current = true;
  }, [index, isMeasured]);

  // Shows that there are more modes beyond the edge, once the screen stands still.
  useEffect(() => {
    if (!canScroll) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWaiting = runWhenIdle(() => {
      timer = setTimeout(() => list.current?.flashScrollIndicators(), FLASH_AFTER_MS);
    });
    // Ends whichever wait is under way. Before the app is idle there is no timer yet, and
    // clearTimeout ignores undefined.
    return () => {
      stopWaiting();
      clearTimeout(timer);
    };
  }, [canScroll]);

  // The rows depend on selectedMode, which isn't part of data, so extraData is what tells the list
  // to draw them again.
  return (
    <TideraFlatList
      accessibilityRole="tablist"
      contentContainerStyle={styles.row}
      data={modes}
      extraData={selectedMode}
      floatingTabBarPadding={false}
      horizontal
      keyboardShouldPersistTaps="always"
      keyExtractor={(mode) => mode}
      onContentSizeChange={(content) => measure({ content })}
      onLayout={({ nativeEvent }) => measure({ list: nativeEvent.layout.width })}
      onScrollToIndexFailed={(failure) =>
        logger.warn('[LoggingInputModeSelector] Failed to scroll to index', { ...failure })
      }
      ref={list}
      renderItem={({ item: mode }) => (
        <InputModeButton
          buttonId={`${buttonIdPrefix}.${mode}`}
          isSelected={mode === selectedMode}
          mode={mode}
          onPress={select}
        />
      )}
      scrollEnabled={canScroll}
      showsHorizontalScrollIndicator={canScroll}
      style={[styles.list, style]}
    />
  );
}

/**
 * The minimum width makes space-between spread the buttons over the full row when they fit.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { justifyContent: 'space-between', minWidth: '100%', paddingHorizontal: 4 },
});
