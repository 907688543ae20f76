/*
 * Takes its colour from color, not from fill as the drawn icons do. At 30 points the grid of 24 is
 * enlarged by 1.25, so the lines come out 2.5 wide.
 */
import { Path, type SvgProps } from 'react-native-svg';

import { IconFrame } from './IconFrame';

export const PlusIcon = ({ color = '#000', ...props }: SvgProps) => (
  <IconFrame height={30} width={30} {...props}>
    <Path
      d="M12 5V19M5 12H19"
      fill="none"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={2}
    />
  </IconFrame>
);
