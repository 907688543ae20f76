/*
 * Builds the menu's actions on each render, with the current height ticked, and turns the chosen
 * title back into an effect: a callback, a navigation or a new height setting. Opening, choosing
 * and closing are each captured for analytics.
 */
import type { ReactNode } from 'react';

import { HIT_SLOP } from '@/design-system/buttons/HIT_SLOP';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuAction, MenuEvent } from '@/design-system/menus/MenuAction';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { capitalizeWords } from '@/lib/stringUtils';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

import { GLUCOSE_CHART_HEIGHT_OPTIONS, useGlucoseChartHeightOption } from './glucoseChartSettings';

interface GlucoseChartOptionsMenuProps {
  /** Opens the menu in place of the three dots. */
  children?: ReactNode;
  /**
   * Without this callback the fullscreen action is left out of the menu.
   */
  onViewFullscreen?: () => void;
}

/**
 * The title is also the key by which the choice is recognised below, so it must differ from the
 * other titles, heights included.
 */
const FULLSCREEN: MenuAction = {
  id: 'view-fullscreen',
  systemIcon: 'arrow.up.left.and.arrow.down.right',
  title: 'View Chart Fullscreen',
};
const IGNORE: MenuAction = { id: 'ignore-glucose', systemIcon: 'nosign', title: 'Ignore Glucose' };

/** What the member can change about the glucose chart. */
export function GlucoseChartOptionsMenu({ children, onViewFullscreen }: GlucoseChartOptionsMenuProps) {
  const navigation = useInstrumentedNavigation();
  const [height, setHeight] = useGlucoseChartHeightOption();
  // The heights form a submenu. Each title is the option with capitals, which choose undoes by
  // lowercasing.
  const heights: MenuAction = {
    title: 'Change Chart Height',
    systemIcon: 'rectangle.expand.vertical',
    actions: GLUCOSE_CHART_HEIGHT_OPTIONS.map((option) => ({
      id: `height-${option}`,
      title: capitalizeWords(option),
      selected: option === height,
    })),
  };

  const choose = ({ nativeEvent: { name } }: MenuEvent) => {
    // An event without a name counts as the menu being opened, so it is captured and changes
    // nothing.
    if (name === undefined) {
      posthogCapture('Glucose Chart Options Menu - Opened');
      return;
    }
    posthogCapture('Glucose Chart Options Menu - Option Selected', { name });
    // The event is matched by title, not by id. What is neither fullscreen nor ignore is looked up
    // among the heights in lower case, so an option must equal its own lowercased title. A name
    // that matches none sets the present height again.
    if (name === FULLSCREEN.title) onViewFullscreen?.();
    else if (name === IGNORE.title) navigation.navigate('IgnoreGlucose', {});
    else setHeight(GLUCOSE_CHART_HEIGHT_OPTIONS.find((option) => option === name.toLowerCase()) ?? height);
  };
  return (
    <ContextMenu
      accessibilityLabel="Chart options"
      actions={[...(onViewFullscreen ? [FULLSCREEN] : []), heights, IGNORE]}
      dropdownMenuMode
      hitSlop={HIT_SLOP}
      onCancel={() => posthogCapture('Glucose Chart Options Menu - Closed')}
      onPress={choose}>
      {children ?? <ThreeDotMenuIcon color="tertiary" showBackground={false} size={26} />}
    </ContextMenu>
  );
}
