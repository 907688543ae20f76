import { Path, Svg } from 'react-native-svg';

import { mark } from '@/images/brand/mark';

import { useTheme } from '@/design-system/theme/useTheme';
import type { IconProps } from './drawnIcon';

/**
 * The app's mark. At its own size it stands for a log without an icon, in a row with icons on discs
 * of 32 points, so it keeps their distance.
 */
export function markIcon(ownColor?: string) {
  return function MarkIcon({ fill, ...props }: IconProps) {
    const { colors } = useTheme();
    return (
      <Svg width={32} height={32} viewBox={props.width ? '0 0 24 24' : '-4 -4 32 32'} {...props}>
        <Path d={mark.above + mark.below} fill={fill ?? ownColor ?? colors.text.secondary} />
      </Svg>
    );
  };
}
