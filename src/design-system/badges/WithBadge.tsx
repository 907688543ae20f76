/*
 * Wraps its children in a positioned box and lays a Badge over them, passing on the remaining
 * badge props.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Badge, type BadgeProps } from './Badge';

interface WithBadgeProps extends Omit<BadgeProps, 'children' | 'style'> {
  children: ReactNode;
  /**
   * What the badge shows; children is already taken by the thing beneath it.
   */
  value?: BadgeProps['children'];
  style?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
}

/** Puts a badge on the top right corner of something. */
export const WithBadge = ({ children, style, badgeStyle, value, ...badge }: WithBadgeProps) => (
  <View style={[style, styles.container]}>
    {children}
    <Badge {...badge} style={[styles.corner, badgeStyle]}>
      {value}
    </Badge>
  </View>
);

/**
 * The container is the frame that the corner's offsets are measured from.
 */
const styles = StyleSheet.create({
  container: { position: 'relative' },
  corner: { position: 'absolute', right: -6, top: -6 },
});
