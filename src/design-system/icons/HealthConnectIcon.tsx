import { Rect, Svg } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { DrawnShapes } from './DrawnShapes';
import type { IconProps } from './drawnIcon';
import { drawings } from './drawings';

/** The phone's health store. It may stand in for a glyph, so it takes a font size too. */
export function HealthConnectIcon({ fontSize = 24, ...props }: IconProps) {
  const { background, text } = useTheme().colors.buttons.filled;
  return (
    <Svg width={fontSize} height={fontSize} viewBox="0 0 24 24" {...props}>
      <Rect x={2} y={2} width={20} height={20} rx={5} fill={background} />
      <DrawnShapes {...drawings.smallHeart} color={text} />
    </Svg>
  );
}
