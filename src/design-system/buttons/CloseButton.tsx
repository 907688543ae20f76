/*
 * A GlyphButton fixed to the close glyph, bare or on a 30-point disc in the overlay colour.
 */
import { StyleSheet } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';

import { GlyphButton, type GlyphButtonProps } from './GlyphButton';

const CIRCLE = 30;

/** Closes a screen, sheet, banner or card. */
export function CloseButton({
  useCircleVariation = false,
  iconProps,
  style,
  ...props
}: GlyphButtonProps & { useCircleVariation?: boolean }) {
  const { overlay } = useTheme().colors;
  // In the circle the glyph defaults to tiny, but a size in iconProps wins because it is spread
  // later. The caller's style likewise follows the circle.
  return (
    <GlyphButton
      accessibilityLabel="Close"
      {...props}
      iconProps={useCircleVariation ? { size: 'tiny', ...iconProps } : iconProps}
      name="close"
      style={[useCircleVariation && [styles.circle, { backgroundColor: overlay }], style]}
    />
  );
}

const styles = StyleSheet.create({
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
