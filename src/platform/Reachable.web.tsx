import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { Reach } from './Reach';
import type { ReachableProps } from './Reachable';

/** A browser still lets a keyboard into what is only hidden from screen readers. */
export function Reachable({ children, when, ...props }: ReachableProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (when || !(node instanceof HTMLElement)) return;
    const focused = node.contains(document.activeElement) ? document.activeElement : null;
    node.inert = true;
    return () => {
      node.inert = false;
      // A field would bring its keyboard back too.
      if (!(focused instanceof HTMLElement) || focused.matches('input, textarea')) return;
      if (document.activeElement === document.body) focused.focus({ preventScroll: true });
    };
  }, [when]);
  return (
    <View {...props} aria-hidden={!when} ref={view}>
      <Reach when={when}>{children}</Reach>
    </View>
  );
}
