import { TextInput } from 'react-native';

import { growText, useTextGrowth } from './growText';
import type { TextFieldProps } from './TextField';

/** Chromium draws its own ring at any width, as long as no other style is given. */
const NO_RING = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** The text input under all fields. It grows with the text size, and its focus is drawn by the app. */
export function TextField({ allowFontScaling, maxFontSizeMultiplier, style, ...props }: TextFieldProps) {
  const growth = useTextGrowth({ allowFontScaling, maxFontSizeMultiplier });
  return <TextInput {...props} style={[NO_RING, growText(style, growth)]} />;
}
