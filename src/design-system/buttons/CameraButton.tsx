/*
 * Draws a themed 48-point circle with one glyph on an OpacityButton. When inverted, the ground
 * takes the text colour and the glyph the background colour, and the button is also reported as
 * checked.
 */
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { OpacityButton, type OpacityButtonProps } from './OpacityButton';

export interface CameraButtonProps extends Omit<OpacityButtonProps, 'children'> {
  /** Swaps ground and glyph, while what it switches is on. */
  invert?: boolean;
}

/** A round control over the camera's picture. */
export function CameraButton({
  invert = false,
  name,
  style,
  ...props
}: CameraButtonProps & Pick<TideraIconProps, 'name'>) {
  const styles = createStyles(useTheme());
  // The checked state is added while inverted and otherwise left out, so a plain shutter-like
  // control isn't announced as an unchecked switch. Other accessibility state from the caller is
  // kept.
  return (
    <OpacityButton
      {...props}
      accessibilityState={{ ...props.accessibilityState, ...(invert && { checked: true }) }}
      style={[styles.button, invert && styles.invertedButton, style]}>
      <TideraIcon color="primary" name={name} style={invert && styles.invertedIcon} />
    </OpacityButton>
  );
}

/**
 * Half of it is the radius, which makes the button a circle.
 */
const SIZE = 48;

const createStyles = stylesFromTheme(({ colors }) => ({
  button: {
    alignItems: 'center',
    backgroundColor: colors.background.tertiary,
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
  invertedButton: { backgroundColor: colors.text.primary },
  invertedIcon: { color: colors.background.primary },
}));
