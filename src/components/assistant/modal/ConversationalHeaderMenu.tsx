/*
 * Builds the menu for the whole chat and runs the entry that the member picks. The entries are
 * derived from the props: two are fixed, two appear only when their handler is there. ContextMenu
 * reports a press by name, which is matched against the titles to find the function to run.
 * Opening, choosing and closing are each reported to analytics.
 */
import { type ReactNode, useMemo } from 'react';

import { setConversationalModalMaximizedPreference } from '@/data/assistant/rememberedModalSize';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuAction, MenuEvent } from '@/design-system/menus/MenuAction';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

export interface ConversationalHeaderMenuProps {
  /** What opens the menu; three dots when absent. */
  children?: ReactNode;
  isMaximized: boolean;
  /**
   * Start Fresh is listed only when this is true and onStartFresh is given, so an empty chat does
   * not offer it.
   */
  hasMessages?: boolean;
  onToggleMaximize: () => void;
  onStartFresh?: () => void;
  onViewGuide: () => void;
  onOpenSettings?: () => void;
}

/**
 * Keeps the action next to its menu item, so the list that is drawn is also the table in which a
 * press is looked up.
 */
interface Entry extends MenuAction {
  run: () => void;
}

/** What the member can do with the chat as a whole. */
export function ConversationalHeaderMenu({
  children,
  isMaximized,
  hasMessages = false,
  onToggleMaximize,
  onStartFresh,
  onViewGuide,
  onOpenSettings,
}: ConversationalHeaderMenuProps) {
  const styles = createStyles(useTheme());
  // The entries hold the handlers and isMaximized in closures. Each of these must stay in the
  // dependency list, or a press would act on values from an earlier render.
  const entries = useMemo<Entry[]>(
    () => [
      {
        title: 'Toggle Size',
        id: 'toggle-size',
        systemIcon: isMaximized ? 'arrow.down.right.and.arrow.up.left' : 'arrow.up.left.and.arrow.down.right',
        // Stores the size that results from the toggle: with isMaximized false at render, true is
        // remembered. The negation stays right because the closure still holds the value from
        // before the toggle.
        run() {
          onToggleMaximize();
          setConversationalModalMaximizedPreference(!isMaximized);
        },
      },
      ...(hasMessages && onStartFresh
        ? [{ title: 'Start Fresh', id: 'start-fresh', systemIcon: 'arrow.clockwise', run: onStartFresh }]
        : []),
      {
        title: 'View Quorvi Guide',
        id: 'view-guide',
        systemIcon: 'questionmark.circle',
        run: onViewGuide,
      },
      ...(onOpenSettings
        ? [{ title: 'Quorvi Settings', id: 'settings', systemIcon: 'gearshape', run: onOpenSettings }]
        : []),
    ],
    [hasMessages, isMaximized, onOpenSettings, onStartFresh, onToggleMaximize, onViewGuide],
  );
  // One handler serves two events: without a name it counts as the menu opening, with a name as a
  // choice.
  const press = ({ nativeEvent: { name } }: MenuEvent) => {
    if (!name) return posthogCapture('Conversational Header Menu - Opened');
    posthogCapture('Conversational Header Menu - Option Selected', { name });
    // Titles serve as lookup keys here, so they must be unique, and a changed title also changes
    // the name sent to analytics. A name that matches no entry runs nothing.
    entries.find(({ title }) => title === name)?.run();
  };
  return (
    <ContextMenu
      accessibilityLabel="More options"
      actions={entries}
      dropdownMenuMode
      hitSlop={4}
      onCancel={() => posthogCapture('Conversational Header Menu - Closed')}
      onPress={press}>
      {children ?? (
        <GlassBorder borderRadius={20} style={styles.circle}>
          <ThreeDotMenuIcon color="secondary" showBackground={false} />
        </GlassBorder>
      )}
    </ContextMenu>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  circle: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
}));
