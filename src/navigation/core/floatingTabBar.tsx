import { createContext, use, type ReactNode } from 'react';

/** Height of the tab bar's row, and the diameter of the round logging button in it. */
export const TAB_BAR_CONTENT_HEIGHT = 62;
/** Between the bar and the left and right edges of the screen. */
export const FLOATING_TAB_BAR_EDGE_INSET = 18;
/** Between the bar and the bottom edge of the screen. */
export const FLOATING_TAB_BAR_BOTTOM_INSET = 26;
/** Makes the bar's glass a pill. */
export const FLOATING_TAB_BAR_BORDER_RADIUS = 999;
/** Height of a screen's header below the status bar. */
export const NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET = 44;

const LiesUnderTabBar = createContext(false);
const HealthBannerInset = createContext(0);

/** The tab bar floats over all that is inside. */
export const FloatingTabBarProvider = ({ children }: { children: ReactNode }) => (
  <LiesUnderTabBar value>{children}</LiesUnderTabBar>
);

/** `inset` is what the floating health banner covers above the bar. */
export const FloatingHealthBannerInsetProvider = ({
  inset,
  children,
}: {
  inset: number;
  children: ReactNode;
}) => <HealthBannerInset value={inset}>{children}</HealthBannerInset>;

/** What the bar covers at the bottom of this screen: a list ends with that much padding. Outside the tabs it is 0. */
export function useFloatingTabBarHeight(): number {
  const bannerInset = use(HealthBannerInset);
  return use(LiesUnderTabBar) ? FLOATING_TAB_BAR_BOTTOM_INSET + TAB_BAR_CONTENT_HEIGHT + bannerInset : 0;
}
