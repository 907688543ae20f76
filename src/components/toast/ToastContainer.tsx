/*
 * Places the toasts of the app and feeds them from two sources, refused user settings and general
 * notices, for as long as it is mounted.
 */
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onUserValueRefused } from '@/data/user/userValueRefusedEvent';
import { TideraToastInstance } from '@/design-system/toast/TideraToastInstance';
import { Toast } from '@/design-system/toast/Toast';
import { onNotice } from '@/lib/notices';
import {
  FLOATING_TAB_BAR_HEIGHT,
  NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET,
} from '@/navigation/core/floatingTabBar';
import { useIsShowingFullScreenModal } from '@/navigation/core/showingFullScreenModal';

const GAP = 12;

const showRefusedSetting = (reason?: string) =>
  Toast.show({ type: 'error', text1: 'Could not update preference.', text2: reason });

/** The app's toasts. They lie above the tab bar, or at the lower edge of what covers it. */
export function ToastContainer() {
  const { top, bottom } = useSafeAreaInsets();
  // Only one of the two heights counts at a time. With a bottom inset of 34, a full-screen modal
  // gives an offset of 12 + 34 = 46; otherwise the inset is left out and the tab bar height is
  // used.
  const covered = useIsShowingFullScreenModal() ? bottom : FLOATING_TAB_BAR_HEIGHT;
  useEffect(() => onUserValueRefused(showRefusedSetting), []);
  useEffect(() => onNotice(Toast.show), []);
  return (
    <TideraToastInstance
      bottomOffset={GAP + covered}
      topOffset={GAP + top + NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET}
    />
  );
}
