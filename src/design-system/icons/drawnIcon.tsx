import type { SvgProps } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

import type { Drawing } from './drawings';
import { DrawnShapes } from './DrawnShapes';
import { IconFrame } from './IconFrame';

export interface IconProps extends Omit<SvgProps, 'fill'> {
  fill?: string;
}

/** An icon of one colour: the caller's, else its own, else that of secondary text. */
export function drawnIcon(drawing: Drawing, ownColor?: string) {
  return function DrawnIcon({ fill, ...props }: IconProps) {
    const { colors } = useTheme();
    return (
      <IconFrame {...props}>
        <DrawnShapes {...drawing} color={fill ?? ownColor ?? colors.text.secondary} />
      </IconFrame>
    );
  };
}
