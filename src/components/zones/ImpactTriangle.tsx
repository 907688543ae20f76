import { Path, Svg } from 'react-native-svg';

import { palette } from '@/design-system/theme/palette';

interface ImpactTriangleProps {
  impact?: number;
  width: number;
  height: number;
}

/** Points the way that something moved a score. Without an impact it only keeps its place. */
export const ImpactTriangle = ({ impact = 0, width, height }: ImpactTriangleProps) => (
  <Svg height={height} viewBox="0 0 10 6" width={width}>
    {impact !== 0 && (
      <Path
        d={impact > 0 ? 'M5 0 10 6H0Z' : 'M0 0H10L5 6Z'}
        fill={impact > 0 ? palette.green[100] : palette.red[100]}
      />
    )}
  </Svg>
);
