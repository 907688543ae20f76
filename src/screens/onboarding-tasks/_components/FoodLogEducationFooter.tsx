/*
 * Lays two footers over each other and fades from one to the other while the member swipes to the
 * last page. The fade follows scrollProgress on the UI thread, whereas touches and screen readers
 * switch with isLastPage. On the last page the plus button takes the member back to the Today tab
 * and opens the logging menu there after a short wait.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import type { EducationFooterProps } from '@/components/onboarding-tasks/EducationCarousel';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { PlusIcon } from '@/design-system/icons/PlusIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { usePulse } from '@/design-system/layout/usePulse';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import {
  FLOATING_TAB_BAR_BOTTOM_INSET,
  FLOATING_TAB_BAR_EDGE_INSET,
  TAB_BAR_CONTENT_HEIGHT,
} from '@/navigation/core/floatingTabBar';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

/**
 * Time for the way back to Today to finish before the menu opens over it. It is a fixed wait, not
 * tied to the end of the transition, so a slower transition needs a larger number.
 */
const BACK_ON_TODAY_MS = 400;

/** Points at the place where the button for logging stands on Today. */
function NudgingArrow() {
  // Moves the arrow 6 points to the right, towards the plus button that follows it in the row.
  const motion = usePulse({ transform: [{ translateX: 0 }] }, { transform: [{ translateX: 6 }] }, 600);
  return (
    <Animated.View style={motion}>
      <TideraIcon color="secondary" name="arrow-forward" size={24} />
    </Animated.View>
  );
}

/** On the last page the button that goes on gives way to the one with which meals are logged. */
export function FoodLogEducationFooter(props: EducationFooterProps) {
  const { handleNext, isLastPage, lastPageIndex, scrollProgress } = props;
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  // The fade happens only between the last two pages. With lastPageIndex 3 the range is 2 to 3: at
  // 2.5 both footers stand at 0.5, and at 3 only the plus row is visible. Clamping keeps pages 0
  // and 1 at full opacity for "Next" instead of running past 1.
  const range = [lastPageIndex - 1, lastPageIndex];
  const nextLook = useAnimatedStyle(() => ({
    opacity: interpolate(scrollProgress.value, range, [1, 0], 'clamp'),
  }));
  const plusLook = useAnimatedStyle(() => ({
    opacity: interpolate(scrollProgress.value, range, [0, 1], 'clamp'),
  }));
  // The timer is not cleared when this footer goes away, and must not be: popTo removes the screen
  // before the wait is over. For the same reason the menu is reached through getState, which works
  // outside a mounted component.
  const logFirstMeal = () => {
    trackOnboardingEvent('Food Log Education - Log First Meal Pressed');
    navigation.popTo('MainTabs', { screen: 'NowTab' });
    setTimeout(() => useLoggingPopupMenuState.getState().open(), BACK_ON_TODAY_MS);
  };
  // A view with opacity 0 still takes touches, so pointerEvents and aria-hidden have to change
  // along with the fade. Without them the invisible plus row, drawn on top, would catch the
  // presses meant for "Next".
  return (
    <View>
      <Animated.View
        aria-hidden={isLastPage}
        pointerEvents={isLastPage ? 'none' : 'auto'}
        style={[styles.next, nextLook]}>
        <TideraButton buttonId="foodLogEducation.nextButton" onPress={handleNext} size="large" title="Next" />
      </Animated.View>
      <Animated.View
        aria-hidden={!isLastPage}
        pointerEvents={isLastPage ? 'auto' : 'none'}
        style={[styles.plusRow, plusLook]}>
        <Body color="secondary" style={styles.label}>
          Tap the + button to log your first meal
        </Body>
        <NudgingArrow />
        <OpacityButton
          accessibilityLabel="Log your first meal"
          buttonId="foodLogEducation.plusButton"
          onPress={logFirstMeal}>
          <GlassBorder borderRadius={TAB_BAR_CONTENT_HEIGHT / 2} strong style={styles.plus}>
            <PlusIcon color={styles.glyph.color} height={30} width={30} />
          </GlassBorder>
        </OpacityButton>
      </Animated.View>
    </View>
  );
}

/**
 * The "Next" block stays in the layout and gives the footer its height, while the plus row lies
 * over it, pinned to the bottom. The row uses the insets and height of the floating tab bar, so
 * its button keeps to the measures of the bar. The glyph entry is no style for a view; only its
 * color is read.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: palette, dark, spacing }) => ({
  next: {
    paddingBottom: FLOATING_TAB_BAR_BOTTOM_INSET + spacing.m,
    paddingHorizontal: spacing.l,
    paddingTop: spacing.m,
  },
  plusRow: {
    alignItems: 'center',
    bottom: 0,
    left: 0,
    position: 'absolute',
    right: 0,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingBottom: FLOATING_TAB_BAR_BOTTOM_INSET,
    paddingHorizontal: FLOATING_TAB_BAR_EDGE_INSET,
  },
  label: { flex: 1, textAlign: 'right' },
  plus: {
    alignItems: 'center',
    backgroundColor: dark ? colors.text.interactive : colors.primary,
    height: TAB_BAR_CONTENT_HEIGHT,
    justifyContent: 'center',
    width: TAB_BAR_CONTENT_HEIGHT,
  },
  glyph: { color: dark ? palette.gray[800] : colors.buttons.filled.text },
}));
