import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';

/** The part of the header that the totals and the kinds of log take. */
export const MACROS_IN_HEADER_HEIGHT = 62;
/** The line of the totals with the space below it. */
export const MACROS_SUMMARY_HEIGHT = 24;
/** Kept free below the modes while the meal is in view. */
export const SWIPE_BAR_HEIGHT = 16;
export const ADD_ITEMS_MODE_SELECTOR_HEIGHT = 54;

/** Of the words above them. */
export const ADD_ITEMS_LABEL_HEIGHT = 20;

/** What stands around the modes while the meal is in view. */
export const getExtraBottomPaddingForMinimizedInputSelector = ({ bottomInset }: { bottomInset: number }) =>
  ADD_ITEMS_LABEL_HEIGHT + SWIPE_BAR_HEIGHT + bottomInset;

/** The header keeps this height, and whatever covers the meal begins under it. */
export const useLoggingHeaderHeight = (): number =>
  NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET + MACROS_IN_HEADER_HEIGHT + useSafeAreaInsets().top;
