import { StyleSheet } from 'react-native';

import { APP_FONT_FAMILY } from '@/constants/app';
import { FigmaFontWeight } from '@/design-system/typography/FigmaFontWeight';
import { TextField, type TextFieldProps } from '@/platform/TextField';

/** A bare text input in the app's face, for fields that a screen draws itself. */
export const BaseTideraTextInput = ({ style, ...props }: TextFieldProps) => (
  <TextField {...props} style={[styles.baseTextInput, style]} />
);

const styles = StyleSheet.create({
  baseTextInput: { fontFamily: APP_FONT_FAMILY, fontSize: 17, fontWeight: FigmaFontWeight.regular },
});
