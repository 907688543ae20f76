/*
 * Joins a trigger to its menu. A tap or a long press measures the trigger in the window, and the
 * rectangle kept in state is both the place to put the menu and the sign that it is open. The
 * opening is reported only after the measurement has come. Closing clears the rectangle, and
 * MenuWindow then reports either the choice, passed on here by its title, or the cancel.
 */
import { type ReactNode, useCallback, useRef, useState } from 'react';
import { type Insets, type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';

import { Control } from '@/design-system/press/Control';
import { LongPressContext } from '@/design-system/press/LongPressContext';
import { measureInWindow } from '@/platform/measureInWindow';

import type { MenuAction, MenuEvent } from './MenuAction';
import { MenuWindow } from './MenuWindow';

export interface ContextMenuProps {
  actions: readonly MenuAction[];
  /** Called with the chosen action's title as `name`, and without a name when the menu opens. */
  onPress?: (event: MenuEvent) => void;
  /** The member has left the menu without a choice. */
  onCancel?: () => void;
  /** Opens on a tap; otherwise on a long press, also on a control inside. */
  dropdownMenuMode?: boolean;
  accessibilityLabel?: string;
  buttonId?: string;
  /**
   * With `dropdownMenuMode` it disables the trigger itself. Otherwise it only takes the long press
   * away, and the content is not marked as disabled.
   */
  disabled?: boolean;
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Gives what it holds a menu. */
export function ContextMenu({
  actions,
  onPress,
  onCancel,
  dropdownMenuMode = false,
  accessibilityLabel,
  buttonId,
  disabled,
  hitSlop,
  style,
  children,
}: ContextMenuProps) {
  const view = useRef<View>(null);
  const [trigger, setTrigger] = useState<LayoutRectangle>();
  // Lets `open` stay the same function across renders and still reach the newest handler, also
  // when the measurement answers after a later render.
  const latest = useRef(onPress);
  latest.current = onPress;

  const open = useCallback(() => {
    // Measured at each opening, since scrolling or a new layout may have moved the trigger in the
    // meantime.
    measureInWindow(view.current, (x, y, width, height) => {
      setTrigger({ x, y, width, height });
      latest.current?.({ nativeEvent: {} });
    });
  }, []);

  // `collapsable={false}` keeps the outer view in Android's native tree, where it can be measured.
  // The long press is handed out twice, to the Control around the content and through the context
  // to controls within it, which would otherwise take the touch for themselves.
  return (
    <View collapsable={false} ref={view} style={style}>
      <LongPressContext value={dropdownMenuMode || disabled ? undefined : open}>
        <Control
          accessibilityLabel={accessibilityLabel}
          accessibilityRole={dropdownMenuMode ? 'button' : 'none'}
          disabled={dropdownMenuMode && disabled}
          elementId={buttonId}
          hitSlop={hitSlop}
          onLongPress={dropdownMenuMode || disabled ? undefined : open}
          onPress={dropdownMenuMode ? open : undefined}>
          <View>{children}</View>
        </Control>
      </LongPressContext>
      <MenuWindow
        actions={actions}
        onCancel={onCancel}
        onChoose={({ title }) => onPress?.({ nativeEvent: { name: title } })}
        onClose={() => setTrigger(undefined)}
        title={accessibilityLabel}
        trigger={trigger}
      />
    </View>
  );
}
