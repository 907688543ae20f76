import { Path } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { mark } from '@/images/brand/mark';

import type { IconProps } from './drawnIcon';
import { IconFrame } from './IconFrame';

/** At its own size the mark is a log's icon, in a row with icons on discs of 32 points. So it stands as free as they do. */
const AS_LOG_ICON = { height: 32, viewBox: '-4 -4 32 32', width: 32 };

/** Makes an icon of Tidera's mark. */
export function markIcon(ownColor?: string) {
  return function MarkIcon({ fill, ...props }: IconProps) {
    const { colors } = useTheme();
    return (
      <IconFrame {...(props.width ? undefined : AS_LOG_ICON)} {...props}>
        <Path d={mark.above + mark.below} fill={fill ?? ownColor ?? colors.text.secondary} />
      </IconFrame>
    );
  };
}
