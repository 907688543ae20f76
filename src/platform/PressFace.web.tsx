import { useLayoutEffect, useRef } from 'react';

import type { Measurable } from './measureInWindow';
import { PressArea } from './PressArea';
import type { PressFaceProps } from './PressFace';

/** The page gives its keys and clicks, as all touches, to the control around it. */
export function PressFace({ children, onPress, ...props }: PressFaceProps) {
  const view = useRef<Measurable>(null);
  useLayoutEffect(() => {
    const node: unknown = view.current;
    // Tests look for the finger's control around it.
    if (node instanceof HTMLElement) node.dataset.face = '';
  }, []);
  return (
    <PressArea
      {...props}
      disabled={props.accessibilityState?.disabled}
      onAccessibilityAction={onPress}
      place={view}>
      <>{children}</>
    </PressArea>
  );
}
