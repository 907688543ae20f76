import type { ComponentProps } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

interface Props extends Omit<
  ComponentProps<typeof KeyboardAvoidingView>,
  'behavior' | 'contentContainerStyle' | 'keyboardVerticalOffset'
> {
  /** How far from the top of the screen it begins. */
  topOffset?: number;
}

/** Fills its parent and keeps its content above the keyboard. */
export const KeyboardShift = ({ topOffset, style, ...props }: Props) => (
  <KeyboardAvoidingView
    {...props}
    behavior="padding"
    keyboardVerticalOffset={topOffset}
    style={[{ flex: 1 }, style]}
  />
);
