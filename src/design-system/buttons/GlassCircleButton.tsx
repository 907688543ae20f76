/*
 * Builds a round glass button from three layers: GlassButton for the press, GlassBorder for the
 * frame and an icon in the middle.
 */
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { GlassButton, type GlassButtonProps } from './GlassButton';

export interface GlassCircleButtonProps extends Omit<GlassButtonProps, 'children'> {
  icon: TideraIconProps['name'];
  iconSize?: TideraIconProps['size'];
  /**
   * Resize the button with this rather than through style: the frame takes its radius from here
   * too.
   */
  diameter?: number;
}

export function GlassCircleButton({
  icon,
  iconSize = 20,
  diameter = 44,
  style,
  ...props
}: GlassCircleButtonProps) {
  const styles = createStyles(useTheme());
  // GlassButton reads the radius back out of this style for its glow; 44 gives 22.
  const circle = { borderRadius: diameter / 2, height: diameter, width: diameter };
  // The default label is the glyph's name with spaces, so "arrow-back" reads as "arrow back".
  return (
    <GlassButton
      accessibilityLabel={icon.replaceAll('-', ' ')}
      {...props}
      style={[styles.glass, circle, style]}>
      <GlassBorder borderRadius={diameter / 2} style={styles.frame}>
        <TideraIcon color="secondary" name={icon} size={iconSize} />
      </GlassBorder>
    </GlassButton>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  glass: { backgroundColor: colors.background.glass },
  frame: { alignItems: 'center', flex: 1, justifyContent: 'center' },
}));
