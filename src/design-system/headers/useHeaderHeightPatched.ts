import { useHeaderHeight } from '@react-navigation/elements';
import { useRef } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';

/** The header's height, kept from jumping while the screen is on view. */
export function useHeaderHeightPatched(): number {
  const height = useHeaderHeight();
  const first = useRef(height);
  const greatest = useRef(height);
  if (DevicePlatform.isAndroid) return first.current;
  // During a transition the height is that of a bar without the safe area for a moment.
  if (height > NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET)
    greatest.current = Math.max(greatest.current, height);
  return greatest.current;
}
