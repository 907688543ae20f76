import { PressArea } from './PressArea';
import type { PressFaceProps } from './PressFace';

/** The page gives its keys and clicks, as all touches, to the control around it. */
export const PressFace = ({ children, onPress, ...props }: PressFaceProps) => (
  <PressArea {...props} disabled={props.accessibilityState?.disabled} onAccessibilityAction={onPress}>
    <>{children}</>
  </PressArea>
);
