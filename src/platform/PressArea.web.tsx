import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { takePresses } from './pagePresses';
import type { Measurable } from './measureInWindow';
import type { PressAreaProps } from './PressArea';

/** What lies under every control: it tells of presses and shows nothing itself. */
export function PressArea({
  accessibilityRole,
  accessibilityState: state,
  disabled,
  hitSlop,
  onActiveStateChange,
  onLongPress,
  onPress,
  place,
  style,
  ...props
}: PressAreaProps) {
  const view = useRef<View>(null);
  useImperativeHandle<Measurable | null, Measurable | null>(place, () => view.current);
  const control = useRef<PressAreaProps>({});
  control.current = { disabled, hitSlop, onActiveStateChange, onLongPress, onPress };
  const isButton = accessibilityRole === 'button';
  const isPressable = !disabled && Boolean(onPress || onLongPress);

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!(node instanceof HTMLElement)) return;
    // A held finger selects no text.
    node.style.userSelect = 'none';
    return takePresses(node, () => control.current);
  }, []);

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!isButton || !(node instanceof HTMLElement)) return;
    // As a property the role would make a button element, which may not hold another one.
    node.setAttribute('role', 'button');
    return () => node.removeAttribute('role');
  }, [isButton]);

  return (
    <View
      {...props}
      accessibilityRole={isButton ? undefined : accessibilityRole}
      aria-busy={state?.busy}
      aria-checked={state?.checked}
      aria-disabled={state?.disabled}
      aria-expanded={state?.expanded}
      aria-selected={state?.selected}
      ref={view}
      style={[isPressable && styles.pressable, style]}
      tabIndex={isPressable ? 0 : undefined}
    />
  );
}

const styles = StyleSheet.create({
  pressable: { cursor: 'pointer' },
});
