import { NavigationRouteContext } from '@react-navigation/native';
import { use, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Measurable } from './measureInWindow';
import { type Control, takePresses } from './pagePresses';
import type { PressAreaProps } from './PressArea';

/** What lies under every control: it tells of presses and shows nothing itself. */
export function PressArea({
  accessibilityLabel,
  accessibilityRole,
  accessibilityState: state,
  accessibilityValue: value,
  disabled,
  hitSlop,
  onAccessibilityAction,
  onActiveStateChange,
  onLongPress,
  onPress,
  place,
  style,
  ...props
}: PressAreaProps) {
  const view = useRef<View>(null);
  useImperativeHandle<Measurable | null, Measurable | null>(place, () => view.current);
  const screen = use(NavigationRouteContext)?.key;
  const control = useRef<Control>({});
  control.current = { disabled, hitSlop, onActiveStateChange, onLongPress, onPress, screen };
  const isButton = accessibilityRole === 'button';
  const isChoice = accessibilityRole === 'menuitem' && state?.selected !== undefined;
  const ownRole = isButton ? 'button' : isChoice ? 'menuitemradio' : undefined;
  const isPressable = !disabled && Boolean(onPress || onLongPress || onAccessibilityAction);

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!(node instanceof HTMLElement)) return;
    // A held finger selects no text.
    node.style.userSelect = 'none';
    return takePresses(node, () => control.current);
  }, []);

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!ownRole || !(node instanceof HTMLElement)) return;
    // As a property the role would make a button element, which may not hold another one.
    node.setAttribute('role', ownRole);
    return () => node.removeAttribute('role');
  }, [ownRole]);

  return (
    <View
      {...props}
      // The phone tells the value of any control, browsers only that of a slider.
      accessibilityLabel={accessibilityLabel && [accessibilityLabel, value?.text].filter(Boolean).join(', ')}
      accessibilityRole={ownRole ? undefined : accessibilityRole}
      // Browsers know selected tabs, but only pressed buttons and checked items of a menu.
      aria-busy={state?.busy}
      aria-checked={isChoice ? state.selected : state?.checked}
      aria-disabled={state?.disabled}
      aria-expanded={state?.expanded}
      aria-pressed={isButton ? state?.selected : undefined}
      aria-selected={ownRole ? undefined : state?.selected}
      ref={view}
      style={[isPressable && styles.pressable, style]}
      tabIndex={isPressable && accessibilityRole !== 'none' ? 0 : undefined}
    />
  );
}

const styles = StyleSheet.create({
  pressable: { cursor: 'pointer' },
});
