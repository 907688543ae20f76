import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { takePresses } from './pagePresses';
import type { PressAreaProps } from './PressArea';

/** What lies under every control: it tells of presses and shows nothing itself. */
export function PressArea({
  accessibilityRole = 'button',
  accessibilityState: state,
  disabled,
  hitSlop,
  onActiveStateChange,
  onLongPress,
  onPress,
  style,
  ...props
}: PressAreaProps) {
  const view = useRef<View>(null);
  const control = useRef<PressAreaProps>({});
  control.current = { disabled, hitSlop, onActiveStateChange, onLongPress, onPress };
  const isButton = accessibilityRole === 'button';

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!(node instanceof HTMLElement)) return;
    // A held finger selects no text.
    node.style.userSelect = 'none';
    // As a property the role would make a button element, which may not hold another one.
    if (isButton) node.setAttribute('role', 'button');
    return takePresses(node, () => control.current);
  }, [isButton]);

  return (
    <View
      {...props}
      accessibilityRole={isButton ? undefined : accessibilityRole}
      aria-busy={state?.busy}
      aria-checked={state?.checked}
      aria-disabled={disabled}
      aria-expanded={state?.expanded}
      aria-selected={state?.selected}
      ref={view}
      style={[!disabled && styles.pressable, style]}
      tabIndex={disabled ? -1 : 0}
    />
  );
}

const styles = StyleSheet.create({
  pressable: { cursor: 'pointer' },
});
