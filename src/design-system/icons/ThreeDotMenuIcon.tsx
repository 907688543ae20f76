/*
 * Draws three dots, side by side on iOS and one above the other elsewhere, on a round ground
 * unless showBackground is false. The caller's props go to the glyph, and the ground is measured
 * from the same size.
 */
import { View } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { useTheme } from '@/design-system/theme/useTheme';

import { getIconSize } from './getIconSize';
import { TideraIcon, type TideraIconProps } from './TideraIcon';

/**
 * The ground's side for each point of the icon's: an icon of 20 stands on 22.
 */
const GROUND_SHARE = 1.1;

interface ThreeDotMenuIconProps extends Partial<TideraIconProps> {
  showBackground?: boolean;
}

/** The sign for more options, as the phone's own apps draw it. */
export function ThreeDotMenuIcon({ showBackground = true, ...props }: ThreeDotMenuIconProps) {
  const { overlay } = useTheme().colors;
  const icon = <TideraIcon name={DevicePlatform.isIOS ? 'more-horiz' : 'more-vert'} {...props} />;
  if (!showBackground) return icon;
  // Without a size the ground is measured for a medium icon: 24 × 1.1 = 26.4.
  const side = getIconSize(props.size ?? 'medium') * GROUND_SHARE;
  return (
    <View
      style={{
        alignItems: 'center',
        backgroundColor: overlay,
        borderRadius: 999,
        height: side,
        justifyContent: 'center',
        width: side,
      }}>
      {icon}
    </View>
  );
}
