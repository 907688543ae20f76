/*
 * Draws small tertiary text; a caller's colour replaces the default, and its style comes last, so
 * it wins over size and line height.
 */
import { StyleSheet } from 'react-native';

import type { TideraTextProps } from '@/design-system/typography/ScaleText';
import { TideraText } from '@/design-system/typography/TideraText';

/** What a setting means, under its name. */
export const RowDescription = ({ style, ...props }: TideraTextProps) => (
  <TideraText color="tertiary" {...props} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 20 } });
