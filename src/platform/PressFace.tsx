import type { ReactNode } from 'react';
import { type AccessibilityProps, View, type ViewProps } from 'react-native';

/** What a screen reader does in place of a tap. */
const ACTIVATE = [{ name: 'activate' }];

export interface PressFaceProps extends Pick<
  AccessibilityProps,
  'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityState'
> {
  children: ReactNode;
  onLayout?: ViewProps['onLayout'];
  onPress?: () => void;
  style?: ViewProps['style'];
}

/** A control for screen readers and keyboards only: a finger goes through it to the one that it lies on. */
export const PressFace = ({ onPress, ...props }: PressFaceProps) => (
  <View
    {...props}
    accessibilityActions={ACTIVATE}
    accessible
    onAccessibilityAction={props.accessibilityState?.disabled ? undefined : onPress}
  />
);
