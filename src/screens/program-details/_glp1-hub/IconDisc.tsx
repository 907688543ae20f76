/*
 * Draws an icon centered in a round tinted disc, with everything scaled from one size.
 */
import { View } from 'react-native';

import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { useTheme } from '@/design-system/theme/useTheme';

interface IconDiscProps extends Pick<TideraCommunityIconProps, 'name' | 'color'> {
  size?: number;
}

export function IconDisc({ name, color = 'interactiveTint', size = 36 }: IconDiscProps) {
  // Half the size is the corner radius, which makes the square a circle, and, rounded, also the
  // icon's size: 36 gives 18, 44 gives 22.
  const { positive } = useTheme().colors.background;
  return (
    <View
      style={{
        alignItems: 'center',
        backgroundColor: positive,
        borderRadius: size / 2,
        height: size,
        justifyContent: 'center',
        width: size,
      }}>
      <TideraCommunityIcon color={color} name={name} size={Math.round(size / 2)} />
    </View>
  );
}
