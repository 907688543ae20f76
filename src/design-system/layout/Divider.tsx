/*
 * Draws a SeparatorWithoutMargin, indented by 24 on the left unless told otherwise; `style` comes
 * last and can override both indents.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { SeparatorWithoutMargin } from './SeparatorWithoutMargin';

interface DividerProps {
  leftIndent?: number;
  rightIndent?: number;
  style?: StyleProp<ViewStyle>;
}

export const Divider = ({ leftIndent = 24, rightIndent = 0, style }: DividerProps) => (
  <SeparatorWithoutMargin style={[{ marginLeft: leftIndent, marginRight: rightIndent }, style]} />
);
