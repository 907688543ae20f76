import { createMemberStore } from '@/lib/memberStore';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** In milliseconds, for the menu to appear or to go. */
export const POPUP_MENU_ANIMATION_DURATION = 350;

interface LoggingPopupMenuState {
  isOpen: boolean;
  open: () => void;
  close: () => void;
}

/** Whether the menu behind (+) is open. */
export const useLoggingPopupMenuState = createMemberStore<LoggingPopupMenuState>(
  'loggingPopupMenu',
  (set) => ({
    isOpen: false,
    open() {
      set({ isOpen: true });
      posthogCapture('Logging Popup Menu - Opened');
    },
    close() {
      set({ isOpen: false });
      posthogCapture('Logging Popup Menu - Closed');
    },
  }),
);
