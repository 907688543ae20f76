import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { GlassButton, type GlassButtonProps } from './GlassButton';

const SIZE = 44;

export interface GlassCircleButtonProps extends Omit<GlassButtonProps, 'children'> {
  icon: TideraIconProps['name'];
  iconSize?: TideraIconProps['size'];
}

export function GlassCircleButton({ icon, iconSize = 20, style, ...props }: GlassCircleButtonProps) {
  const styles = createStyles(useTheme());
  return (
    <GlassButton accessibilityLabel={icon.replaceAll('-', ' ')} {...props} style={[styles.circle, style]}>
      <GlassBorder borderRadius={SIZE / 2} style={styles.frame}>
        <TideraIcon color="secondary" name={icon} size={iconSize} />
      </GlassBorder>
    </GlassButton>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  circle: {
    backgroundColor: colors.background.glass,
    borderRadius: SIZE / 2,
    height: SIZE,
    width: SIZE,
  },
  frame: { alignItems: 'center', flex: 1, justifyContent: 'center' },
}));
