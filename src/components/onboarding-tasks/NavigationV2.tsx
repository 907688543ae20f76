/*
 * Pins a submit button, and a skip button if there is a handler for it, to the bottom of the
 * screen over a gradient in the background colour. The bar measures itself on layout; that height
 * sizes the gradient and is published through `setBottomInset`, so that other code can learn how
 * much the bar covers. Touches that miss the buttons pass through to the content beneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';

import { useSetOnboardingBottomInset } from './onboardingBottomInset';

/**
 * Stands in for the bar's height until the first layout, so the gradient is there from the first
 * frame.
 */
const ASSUMED_HEIGHT = 100;
const FADE_ABOVE = 20;
/**
 * One stop for each of the six gradient colours, in the same order; change both lists together.
 */
const STOPS = [0, 0.2, 0.4, 0.5, 0.92, 1] as const;

interface NavigationV2Props extends ViewProps {
  onSubmit: () => void;
  /** Without it nothing can be skipped. */
  onSkip?: () => void;
  /** Of the button that goes on. */
  disabled?: boolean;
  nextButtonTitle?: string;
  skipButtonTitle?: string;
}

/** The buttons at the bottom of a set-up screen. What scrolls under them fades out. */
export function NavigationV2({
  onSubmit,
  onSkip,
  disabled = false,
  nextButtonTitle = 'Next',
  skipButtonTitle = 'Skip',
  onLayout,
  style,
  ...props
}: NavigationV2Props) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { bottom } = useSafeAreaInsets();
  const setBottomInset = useSetOnboardingBottomInset();
  // Includes the safe area, which is part of the buttons' padding. The gradient is positioned
  // absolutely and adds nothing, so sizing it from this value cannot start a layout loop.
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // Zero means not measured yet and is not published.
    if (height > 0) setBottomInset(height);
  }, [height, setBottomInset]);

  const button = [useIsTextLarge() ? styles.largeButton : styles.button, styles.ground];
  // Set after the spread props, so a caller's `onLayout` has to be passed on by hand or it would
  // be lost.
  const measure = (event: LayoutChangeEvent) => {
    setHeight(event.nativeEvent.layout.height);
    onLayout?.(event);
  };
  // The opacity is appended to this string, so the colour must be written in a form that takes an
  // alpha suffix, such as #RRGGBB. At a measured height of 120 the gradient is 140 tall; anchored
  // at the bottom, it rises 20 above the bar.
  const ground = theme.colors.background.primary;
  const { percent0, percent70, percent90 } = HexOpacity;
  return (
    <View {...props} onLayout={measure} pointerEvents="box-none" style={[styles.bar, style]}>
      <LinearGradient
        colors={[
          ground + percent0,
          ground + percent70,
          ground + percent90,
          ground + percent90,
          ground + percent90,
          ground,
        ]}
        locations={STOPS}
        pointerEvents="none"
        style={[styles.fade, { height: (height || ASSUMED_HEIGHT) + FADE_ABOVE }]}
      />
      <View pointerEvents="box-none" style={[styles.buttons, { paddingBottom: bottom + 16 }]}>
        {onSkip && (
          <TideraButton
            buttonId="onboardingV2Navigation.skipButton"
            onPress={onSkip}
            style={button}
            title={skipButtonTitle}
            type="tinted"
          />
        )}
        <TideraButton
          buttonId="onboardingV2Navigation.nextButton"
          disabled={disabled}
          onPress={onSubmit}
          style={button}
          title={nextButtonTitle}
        />
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  bar: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  fade: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  buttons: {
    alignItems: 'flex-start',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    justifyContent: 'center',
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: 16,
  },
  button: { flex: 1 },
  // Tinted and disabled buttons let through what lies under them.
  ground: { backgroundColor: colors.background.primary, borderRadius: 100 },
  // As wide as its words, and on a line of its own where there is no room for both.
  largeButton: { flexGrow: 1, maxWidth: '100%' },
}));
