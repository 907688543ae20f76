/*
 * Draws the round button that switches the order of recents, and a bubble that points at it. The
 * order itself belongs to the parent: a press reports the new one through onChange, and the label
 * follows once the prop comes back. The bubble needs two flags, a persisted one for not yet closed
 * and a local one for the end of the wait after mounting.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import {
  TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS,
  TooltipPopover,
} from '@/design-system/menus/TooltipPopover';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

import type { RecentTabSortMode } from '../RecentTabSortMode';

interface SortModeButtonProps {
  sortMode: RecentTabSortMode;
  onChange: (sortMode: RecentTabSortMode) => void;
}

/**
 * Width and height of the button. Half of it, 18, is the corner radius that makes the square a
 * circle.
 */
const SIDE = 36;
/** The panel has come up by then. Before, the bubble would point at where the button was. */
const AT_REST_MS = 500;
/**
 * Keyed by the current order but naming the other one, since the label tells what a press will do:
 * 'date' reads 'Sort by most frequent'.
 */
const LABELS = { date: 'Sort by most frequent', frequency: 'Sort by most recent' };

/** Changes between the two orders. A bubble explains it until it is closed for the first time. */
export function SortModeButton({ onChange, sortMode }: SortModeButtonProps) {
  const styles = createStyles(useTheme());
  // Sits on the plain View around the button, which is what the bubble is placed from.
  const anchor = useRef<View>(null);
  // Starts as true and turns false when the bubble asks to be closed. The persisted value keeps it
  // from showing again at the next mount.
  const [isExplained, setIsExplained] = usePersistedBoolean('showLoggingRecentLogsAndItemsSortTooltip', true);
  // Not persisted: the wait has to run again each time the button is mounted.
  const [isAtRest, setIsAtRest] = useState(false);
  const timeout = useTimeout();
  useEffect(() => timeout.set({ callback: () => setIsAtRest(true), delay: AT_REST_MS }), [timeout]);
  // The new order is worked out once, so the event and the parent get the same value: 'frequency'
  // gives 'date', and 'date' gives 'frequency'.
  const toggle = () => {
    const newMode = sortMode === 'frequency' ? 'date' : 'frequency';
    posthogCaptureMacroTrackingEvent('Recent Logs and Items Sort Mode Button Pressed', { newMode });
    onChange(newMode);
  };
  return (
    <>
      <View ref={anchor} {...TOOLTIP_POPOVER_FROM_REF_FIX_ANDROID_PROPS}>
        <GlassBorder borderRadius={SIDE / 2} style={styles.glass}>
          <IconOpacityButton
            accessibilityLabel={LABELS[sortMode]}
            buttonId="RecentLogsAndItems.sortModeButton"
            iconProps={{ style: styles.icon }}
            name="sort"
            onPress={toggle}
            style={styles.button}
          />
        </GlassBorder>
      </View>
      <TooltipPopover
        from={anchor}
        isVisible={isExplained && isAtRest}
        message="Toggle sorting by most recent or most frequent!"
        onOpenComplete={() => posthogCaptureMacroTrackingEvent('Recent Tab Sort Button Tooltip Shown')}
        onRequestClose={() => setIsExplained(false)}
      />
    </>
  );
}

/**
 * The button fills the glass exactly and centres its icon, so the whole circle takes the press.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  glass: { backgroundColor: colors.background.glass },
  button: { alignItems: 'center', height: SIDE, justifyContent: 'center', width: SIDE },
  icon: { color: colors.text.secondary },
}));
