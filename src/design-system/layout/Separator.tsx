/*
 * Gives SeparatorWithoutMargin a margin of 12 above and below, which `style` can override.
 */
import { StyleSheet } from 'react-native';

import { type SeparatorProps, SeparatorWithoutMargin } from './SeparatorWithoutMargin';

export const Separator = ({ style, ...props }: SeparatorProps) => (
  <SeparatorWithoutMargin {...props} style={[styles.separator, style]} />
);

const styles = StyleSheet.create({ separator: { marginVertical: 12 } });
