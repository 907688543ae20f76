import { Rect } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

import { drawings } from './drawings';
import type { IconProps } from './drawnIcon';
import { DrawnShapes } from './DrawnShapes';
import { IconFrame } from './IconFrame';

/** The phone's health store. It may stand in for a glyph, so it takes a font size too. */
export function HealthConnectIcon({ fontSize = 24, ...props }: IconProps) {
  const { background, text } = useTheme().colors.buttons.filled;
  return (
    <IconFrame height={fontSize} width={fontSize} {...props}>
      <Rect fill={background} height={20} rx={5} width={20} x={2} y={2} />
      <DrawnShapes {...drawings.smallHeart} color={text} />
    </IconFrame>
  );
}
