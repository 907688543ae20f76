import { Circle } from 'react-native-svg';

import { palette } from '@/design-system/theme/palette';

import type { Drawing } from './drawings';
import type { IconProps } from './drawnIcon';
import { DrawnShapes } from './DrawnShapes';
import { IconFrame } from './IconFrame';

/** An icon that keeps its colours and brings its ground along: it stands on light discs, on dark ones and on cards. */
export function iconOnDisc(drawing: Drawing, ground: string) {
  return function IconOnDisc(props: IconProps) {
    return (
      <IconFrame {...props}>
        <Circle cx={12} cy={12} fill={ground} r={12} />
        <DrawnShapes {...drawing} color={palette.gray[800]} />
      </IconFrame>
    );
  };
}
