import { TextInput } from 'react-native';

import { growText, useTextGrowth } from './growText';
import type { TextFieldProps } from './TextField';

/** The text input under all fields. It grows with the text size, and its focus is drawn by the app. */
export function TextField({ allowFontScaling, maxFontSizeMultiplier, style, ...props }: TextFieldProps) {
  const growth = useTextGrowth({ allowFontScaling, maxFontSizeMultiplier });
  return <TextInput {...props} style={[{ outlineWidth: 0 }, growText(style, growth)]} />;
}
