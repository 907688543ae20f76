/*
 * Draws the platform's spinner in the theme's primary text colour. Props follow the defaults, so a
 * caller can replace the colour, the label or `animating`.
 */
import { memo } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

export const LoadingIndicator = memo(function LoadingIndicator({ style, ...props }: ActivityIndicatorProps) {
  const { text } = useTheme().colors;
  return (
    <ActivityIndicator
      accessibilityLabel="Loading"
      animating
      color={text.primary}
      {...props}
      style={[styles.centred, style]}
    />
  );
});

/**
 * Grows to fill its parent; a row that wants it small must reset the flex values.
 */
const styles = StyleSheet.create({ centred: { alignSelf: 'center', flex: 1 } });
