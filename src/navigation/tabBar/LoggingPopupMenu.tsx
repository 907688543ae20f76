/*
 * Places the logging menu, shows or hides it with the shared popup state and moves it up when the
 * keyboard appears. The measured height of the menu and the keyboard's height feed one animated
 * transform, so lifting needs no React render. The card's look and reveal are left to
 * LoggingPopupMenuBackground, and the entries to the content components, which two switches
 * select.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { useTideraGuideButtonEnabled } from '@/data/assistant/useTideraGuideButtonEnabled';
import { prefetchLoggingData } from '@/data/foodItems/loggingDataCaches';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';
import { useBackPress } from '@/navigation/core/useBackPress';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';
import { Reach } from '@/platform/Reach';

import { AIMenuContents } from './AIMenuContents';
import { getLoggingPopupMenuKeyboardTranslateY } from './getLoggingPopupMenuKeyboardTranslateY';
import { LoggingPopupMenuBackground } from './LoggingPopupMenuBackground';
import { MenuContents } from './MenuContents';
import { QuorviEntryPoint } from './QuorviEntryPoint';

interface LoggingPopupMenuProps {
  style?: StyleProp<ViewStyle>;
  keyboardHeight?: SharedValue<number>;
  /** Between the lower edges of the menu and the screen. */
  popupBottomOffset: number;
}

/** The menu behind (+). */
export function LoggingPopupMenu({ style, keyboardHeight, popupBottomOffset }: LoggingPopupMenuProps) {
  const { isOpen, close } = useLoggingPopupMenuState();
  const isTodayDrawn = useIsDrawn();
  const hasAssistant = useTideraGuideButtonEnabled();
  const startsWithAi = Boolean(useFeatureFlag('mobile_ai_food_logging_popup'));
  const { top: topInset } = useSafeAreaInsets();
  const popupHeight = useSharedValue(0);
  // With a keyboard of 300 and a bottom offset of 100 the menu wants to rise 200. On a screen of
  // 800 with a menu of 500 and a top inset of 50 there is room for 150, so translateY is -150.
  // Without keyboardHeight the lift is 0.
  const lift = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: getLoggingPopupMenuKeyboardTranslateY({
          keyboardHeight: Math.abs(keyboardHeight?.get() ?? 0),
          popupBottomOffset,
          popupHeight: popupHeight.get(),
          screenHeight: Layout.screen.height,
          topInset,
        }),
      },
    ],
  }));

  // Prefetches at each opening, not at closing, so the data can be on its way before an entry is
  // chosen.
  useEffect(() => {
    if (isOpen) prefetchLoggingData();
  }, [isOpen]);
  useBackPress(() => {
    close();
    return true;
  }, isOpen);

  // Content is mounted while open, and also while closed once isTodayDrawn is true, so its state
  // can outlive a closing. In style, lift comes last because its transform has to win over one
  // passed in by the caller.
  return (
    <Animated.View
      aria-hidden={!isOpen}
      onLayout={({ nativeEvent }) => popupHeight.set(Math.ceil(nativeEvent.layout.height))}
      pointerEvents={isOpen ? 'box-none' : 'none'}
      style={[style, lift]}>
      <LoggingPopupMenuBackground shouldShow={isOpen}>
        {(isOpen || isTodayDrawn) && (
          <Reach when={isOpen}>
            {hasAssistant && <QuorviEntryPoint />}
            {startsWithAi ? <AIMenuContents /> : <MenuContents />}
          </Reach>
        )}
      </LoggingPopupMenuBackground>
    </Animated.View>
  );
}
