/*
 * Shows a hint under the header's share button after twelve seconds of looking at the review. The
 * timer runs only while the screen is focused, the order is not being edited and the hint has not
 * been closed before. Closing it is stored, which ends it for good.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS,
  TooltipPopover,
} from '@/design-system/menus/TooltipPopover';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { HEADER_INSET } from '@/platform/headerInset';

const DELAY_MS = 12 * SECOND_MS;
const recordShown = () => posthogCapture('Day Review - Share Tooltip Shown');

interface ShareTooltipProps {
  isReorderMode: boolean;
  /** Where the header ends. */
  top: number;
}

/** Points once at the share button, when the member has looked at the review for a while. */
export function ShareTooltip({ isReorderMode, top }: ShareTooltipProps) {
  const anchor = useRef<View>(null);
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = usePersistedBoolean('day_review_share_tooltip_shown');
  const [isDue, setIsDue] = useState(false);
  const isWaiting = isFocused && !isShown && !isReorderMode;
  // Leaving at second 8 throws the wait away, and coming back starts again from 0. Clearing
  // `isDue` in the cleanup keeps a hint that was already due from popping up at once on return.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsDue(true), DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsDue(false);
    };
  }, [isWaiting]);
  return (
    <>
      <View
        {...TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS}
        pointerEvents="none"
        ref={anchor}
        style={[styles.anchor, { top }]}
      />
      <TooltipPopover
        from={anchor}
        isVisible={isDue && isWaiting}
        message="Let others see your progress - tap to share!"
        onOpenComplete={recordShown}
        onRequestClose={() => setIsShown(true)}
      />
    </>
  );
}

/**
 * An invisible strip for the popover to point at, since the button itself belongs to the
 * navigator's header.
 */
const styles = StyleSheet.create({
  anchor: { height: 1, position: 'absolute', right: 16 + HEADER_INSET, width: 24 },
});
