/*
 * Offers a floating button that opens the screen for connecting the health store, and reserves
 * space for it in the screens beneath. The banner measures itself on layout and writes the result
 * to a small store, from which the inset provider reads it. Both sides check the same persisted
 * flag, so the banner and the reserved space go away together once a connection exists. While the
 * logging menu is open, the banner stays mounted but fades out and ignores touches.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { useAssistantVisibility, useFabCornerPosition } from '@/data/assistant/useAssistantStore';
import { displayConnectToHealthScreen } from '@/data/health/healthPermissionsModal';
import { HEALTH_CONNECTED_KEY } from '@/data/health/useHealth';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { getDeviceHealthAppIconSVG } from '@/design-system/icons/getDeviceHealthAppIconSVG';
import { BlurBackground } from '@/design-system/lists/BlurBackground';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { createPhoneStore } from '@/lib/memberStore';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import {
  FLOATING_TAB_BAR_BORDER_RADIUS,
  FloatingHealthBannerInsetProvider,
} from '@/navigation/core/floatingTabBar';
import { useStaysFree } from '@/navigation/core/lowerEdge';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

/**
 * Used twice on purpose: as the space below the banner and as an addition to the measured height,
 * because onLayout reports a height without margins. A banner of 48 thus reserves 58.
 */
const MARGIN = 10;
const ROOM_FOR_ASSISTANT = 64;

/**
 * Lives outside the components because the banner writes it and a separate provider reads it. It
 * starts at 0, so nothing is reserved before the first layout.
 */
const useBannerHeight = createPhoneStore(() => ({ height: 0 }));

const useIsConnected = () => usePersistedBoolean(HEALTH_CONNECTED_KEY)[0];

/** The button of the assistant stands in a corner above the tab bar, too. */
function useSideInsets() {
  const isVisible = useAssistantVisibility();
  const corner = useFabCornerPosition();
  // At most one side gives way, and the banner has the full width while the assistant is hidden.
  return {
    marginLeft: isVisible && corner === 'bottom-left' ? ROOM_FOR_ASSISTANT : 0,
    marginRight: isVisible && corner === 'bottom-right' ? ROOM_FOR_ASSISTANT : 0,
  };
}

/** It makes room for the menu of (+). */
function useFade(isHidden: boolean) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    // Hiding starts at once and takes 200 ms. Coming back waits 200 ms and then takes 300, so the
    // banner is fully visible half a second after the menu closes. Setting a new animation
    // replaces a running one, so quick toggling continues from the opacity reached.
    opacity.set(
      isHidden
        ? withTiming(0, { duration: 200 })
        : withDelay(200, withTiming(1, { duration: 300, easing: Easing.out(Easing.cubic) })),
    );
  }, [isHidden, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

function Banner() {
  const styles = createStyles(useTheme());
  const view = useRef<View>(null);
  useStaysFree(view);
  const insets = useSideInsets();
  const isTextLarge = useIsTextLarge();
  const isMenuOpen = useLoggingPopupMenuState(({ isOpen }) => isOpen);
  // Opacity does not stop touches, so pointerEvents switches to 'none' along with the fade.
  // Otherwise an invisible banner could still be pressed. With 'box-none' the outer view itself
  // takes no touches, but the button inside does.
  const fade = useFade(isMenuOpen);
  // Serves as the visible text and as the accessibility label, so the two cannot drift apart.
  const title = `Connect to ${DevicePlatform.getDeviceHealthAppName()}`;
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => useBannerHeight.setState({ height: nativeEvent.layout.height + MARGIN })}
      pointerEvents={isMenuOpen ? 'none' : 'box-none'}
      ref={view}
      style={[styles.banner, insets, fade]}>
      <Control accessibilityLabel={title} onPress={() => displayConnectToHealthScreen('card')}>
        <GlassBorder borderRadius={FLOATING_TAB_BAR_BORDER_RADIUS} style={styles.glass}>
          <BlurBackground />
          <View style={styles.row}>
            {getDeviceHealthAppIconSVG({ size: 24 })}
            <Callout
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.2}
              minimumFontScale={0.8}
              numberOfLines={isTextLarge ? 2 : 1}
              style={styles.title}>
              {title}
            </Callout>
            <ChevronIcon color="secondary" size={14} />
          </View>
        </GlassBorder>
      </Control>
    </Animated.View>
  );
}

/** Floats above the tab bar of Today until the phone's health store is connected. */
export function FloatingHealthBanner({ isTodayTab }: { isTodayTab: boolean }) {
  const isConnected = useIsConnected();
  return isTodayTab && !isConnected ? <Banner /> : null;
}

/** Lets the screens inside end above the banner. */
export function FloatingHealthBannerTabInset({ children }: { children: ReactNode }) {
  // The stored height outlives the banner, because nothing resets it on unmount. That is why the
  // inset depends on the connection and not on the height alone.
  const height = useBannerHeight((state) => state.height);
  return (
    <FloatingHealthBannerInsetProvider inset={useIsConnected() ? 0 : height}>
      {children}
    </FloatingHealthBannerInsetProvider>
  );
}

/**
 * The shadow and the hairline border belong to the light theme only; spreading false adds nothing
 * in the dark one. The row has a minimum height, not a fixed one, so two lines of large text can
 * stretch it, and onLayout then reports the new height.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  banner: {
    borderRadius: FLOATING_TAB_BAR_BORDER_RADIUS,
    marginBottom: MARGIN,
    ...(!dark && { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)' }),
  },
  glass: dark ? {} : { borderColor: colors.glassDivider, borderWidth: StyleSheet.hairlineWidth },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 48,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
  },
  title: { flex: 1 },
}));
