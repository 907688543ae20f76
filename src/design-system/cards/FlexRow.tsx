/*
 * Lays its children out in a row as wide as its parent, with the caller's style last so that it
 * can override the rest.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { commonStyles } from './commonStyles';

interface FlexRowProps extends PropsWithChildren {
  /**
   * Centres the items across the row, not along it.
   */
  center?: boolean;
  /** Spreads wrapped lines, not the items of one. */
  spaceBetween?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const FlexRow = ({ center, children, spaceBetween, style }: FlexRowProps) => (
  <View
    style={[
      styles.fullWidth,
      commonStyles.row,
      center && commonStyles.flexAlignCenter,
      spaceBetween && styles.spreadLines,
      style,
    ]}>
    {children}
  </View>
);

/**
 * `alignContent` acts on a row that wraps, and `flexWrap` has to come from the caller's `style`.
 */
const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  spreadLines: { alignContent: 'space-between' },
});
