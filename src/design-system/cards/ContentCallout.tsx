/*
 * Shows a note in a rounded, filled box: an optional title over a body, both in the same tint. The
 * ground of the box follows the theme and not the tint.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';

interface ContentCalloutProps {
  title?: string;
  body: string;
  /**
   * Goes to both texts as their `color`.
   */
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tinted note within a page. */
export const ContentCallout = memo(function ContentCallout({
  title,
  body,
  tintColor = 'accent',
  style,
}: ContentCalloutProps) {
  const styles = createStyles(useTheme());
  // `Boolean` turns an empty title into `false`. Without it the empty string itself would become a
  // child of the `View`, where React Native takes no bare text.
  return (
    <View style={[styles.box, style]}>
      {Boolean(title) && (
        <Subhead color={tintColor} style={styles.title}>
          {title}
        </Subhead>
      )}
      <Body color={tintColor}>{body}</Body>
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  box: {
    backgroundColor: dark ? colors.background.tertiary : colors.background.secondary,
    borderRadius: borderRadii.lg,
    overflow: 'hidden',
    paddingHorizontal: spacing.ml,
    paddingVertical: spacing.m,
  },
  title: { marginBottom: spacing.s },
}));
