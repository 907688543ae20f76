/*
 * Wraps the shared scroll view for set-up screens and works out how much room to leave below the
 * last item. The room comes from the bar height published through the bottom inset context and
 * from whether the keyboard is up.
 */
import { StyleSheet } from 'react-native';

import { TideraScrollView, type TideraScrollViewProps } from '@/design-system/layout/TideraScrollView';
import { useIsKeyboardShown } from '@/lib/hooks/useIsKeyboardShown';

import { useOnboardingBottomInset } from './onboardingBottomInset';

const CLEARANCE = 20;
const CLEARANCE_WITHOUT_BAR = 140;
const INDICATOR_UNDER_BAR = 40;

/** The scrolling body of a set-up screen. Its end can be scrolled clear of the buttons at the bottom. */
export function OnboardingScrollView({
  contentContainerStyle,
  scrollIndicatorInsets,
  ...props
}: TideraScrollViewProps) {
  const isKeyboardShown = useIsKeyboardShown();
  const bottomInset = useOnboardingBottomInset();
  const inset = isKeyboardShown ? 0 : bottomInset;
  // A bar measured at 80 gives 100. While the measured inset is still 0 the fixed 140 stands in,
  // and with the keyboard up no clearance is added.
  const clearance = isKeyboardShown ? 0 : inset > 0 ? inset + CLEARANCE : CLEARANCE_WITHOUT_BAR;
  const { paddingBottom, paddingVertical, padding } = StyleSheet.flatten(contentContainerStyle) ?? {};
  // A percentage string turns into NaN here and counts as 0, so the clearance then decides.
  const ownPadding = Number(paddingBottom ?? paddingVertical ?? padding) || 0;
  return (
    <TideraScrollView
      {...props}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: Math.max(ownPadding, clearance) }]}
      scrollIndicatorInsets={{
        bottom: Math.max(0, inset - INDICATOR_UNDER_BAR),
        ...scrollIndicatorInsets,
      }}
    />
  );
}
