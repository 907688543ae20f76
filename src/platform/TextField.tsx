import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { NativeViewGestureHandler } from 'react-native-gesture-handler';

import { MOST_TEXT_GROWTH } from './mostTextGrowth';

export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The text input under all fields. It takes part in the gestures of the sheets that it stands in. */
export const TextField = (props: TextFieldProps) => (
  <NativeViewGestureHandler>
    <TextInput maxFontSizeMultiplier={MOST_TEXT_GROWTH} {...props} />
  </NativeViewGestureHandler>
);
