import { createContext, use, type ReactNode } from 'react';

/** Height of the tab bar's row, and the diameter of the round logging button in it. */
export const TAB_BAR_CONTENT_HEIGHT = 62;
/** Between the bar and the left and right edges of the screen. */
export const FLOATING_TAB_BAR_EDGE_INSET = 18;
/** Between the bar and the bottom edge of the screen. */
export const FLOATING_TAB_BAR_BOTTOM_INSET = 26;
/** What the bar covers at the bottom of the screen. */
export const FLOATING_TAB_BAR_HEIGHT = FLOATING_TAB_BAR_BOTTOM_INSET + TAB_BAR_CONTENT_HEIGHT;
/** From so far above the bar on, what scrolls under it fades out. */
export const FADE_ABOVE_TAB_BAR = TAB_BAR_CONTENT_HEIGHT;
/** Makes the bar's glass a pill. */
export const FLOATING_TAB_BAR_BORDER_RADIUS = 999;
/** Height of a screen's header below the status bar. */
export const NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET = 44;

/** What floats over the end of a tab's screen: the tab bar, and on Today the health banner above it. */
const CoveredHeight = createContext(0);

/** The tab bar floats over all that is inside. */
export const FloatingTabBarProvider = ({ children }: { children: ReactNode }) => (
  <CoveredHeight value={FLOATING_TAB_BAR_HEIGHT}>{children}</CoveredHeight>
);

/** `inset` is what the floating health banner covers above the bar. */
export function FloatingHealthBannerInsetProvider({
  inset,
  children,
}: {
  inset: number;
  children: ReactNode;
}) {
  const tabBarHeight = use(CoveredHeight);
  return <CoveredHeight value={tabBarHeight && tabBarHeight + inset}>{children}</CoveredHeight>;
}

/** What the bar covers at the bottom of this screen: a list ends with that much padding. Outside the tabs it is 0. */
export const useFloatingTabBarHeight = (): number => use(CoveredHeight);
