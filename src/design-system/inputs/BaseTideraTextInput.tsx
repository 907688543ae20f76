/*
 * Gives the platform's text field the app's font and registers it with `useStaysFree`. Both need
 * the same native field, so the component keeps its own ref and passes the field on to whoever
 * asked for one.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { APP_FONT_FAMILY } from '@/constants/app';
import { FigmaFontWeight } from '@/design-system/typography/FigmaFontWeight';
import { useStaysFree } from '@/navigation/core/lowerEdge';
import { TextField, type TextFieldProps } from '@/platform/TextField';

/** A bare text input in the app's face, for fields that a screen draws itself. */
export function BaseTideraTextInput({ ref, style, ...props }: TextFieldProps) {
  const field = useRef<TextInput>(null);
  // `TextField` can take one ref only, and `useStaysFree` needs it even when the caller gives
  // none. The caller's `ref` is therefore filled from `field`.
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.current);
  useStaysFree(field);
  return <TextField {...props} ref={field} style={[styles.baseTextInput, style]} />;
}

const styles = StyleSheet.create({
  baseTextInput: { fontFamily: APP_FONT_FAMILY, fontSize: 17, fontWeight: FigmaFontWeight.regular },
});
