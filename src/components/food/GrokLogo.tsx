import { Path } from 'react-native-svg';

import { IconFrame } from '@/design-system/icons/IconFrame';

/** A ring that a stroke cuts in two. */
export const GrokLogo = ({ color }: { color: string }) => (
  <IconFrame height={14} viewBox="0 0 34 33" width={14}>
    <Path d="M24.5 5.9A13 13 0 0 0 5.2 22Q6.5 26.5 1 32L10.6 23.6A9.6 9.6 0 0 1 21.8 8.2Z" fill={color} />
    <Path
      d="M9.5 27.1A13 13 0 0 0 28.8 11Q27.5 6.5 33 1L12.8 21.4L23.6 13.4A9.6 9.6 0 0 1 12.2 24.8Z"
      fill={color}
    />
  </IconFrame>
);
