import { Circle, Svg } from 'react-native-svg';

import { palette } from '@/design-system/theme/palette';
import { DrawnShapes } from './DrawnShapes';
import type { IconProps } from './drawnIcon';
import type { Drawing } from './drawings';

/** An icon that keeps its colours and brings its ground along: it stands on light discs, on dark ones and on cards. */
export function iconOnDisc(drawing: Drawing, ground: string) {
  return function IconOnDisc(props: IconProps) {
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
        <Circle cx={12} cy={12} r={12} fill={ground} />
        <DrawnShapes {...drawing} color={palette.gray[800]} />
      </Svg>
    );
  };
}
