/*
 * Draws a lock glyph centred on a disc in the theme's overlay colour, inside a glass frame. The
 * caller's style comes last and can place it.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';

interface LockBadgeProps {
  size?: 'small' | 'medium';
  style?: StyleProp<ViewStyle>;
}

/** Marks what opens only once set-up is complete. */
export function LockBadge({ size = 'medium', style }: LockBadgeProps) {
  const { overlay } = useTheme().colors;
  // Radius and glyph are both half of this, so 24 gives a radius of 12 and a 12-point lock.
  const diameter = size === 'small' ? 20 : 24;
  const disc: ViewStyle = {
    alignItems: 'center',
    backgroundColor: overlay,
    height: diameter,
    justifyContent: 'center',
    width: diameter,
  };
  return (
    <GlassBorder borderRadius={diameter / 2} style={[disc, style]}>
      <TideraIcon color="secondary" name="lock-outline" size={diameter / 2} />
    </GlassBorder>
  );
}
