/*
 * Draws small vector pictures of glucose sensors, chosen by model name, on a tile in the theme's
 * colour. Callers can ask beforehand whether a model has a picture, because an unknown one gives
 * just the empty tile.
 */
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';

/**
 * Each shape is drawn around the point 24, 24, the middle of the view box: 5 + 38 / 2 = 24. The g6
 * body fits this too, with 14.5 + 19 / 2 across and 9 + 30 / 2 down. A new shape must stay between
 * 5 and 43 or it is cut off.
 */
const SHAPES: Record<string, React.ReactNode> = {
  g6: (
    <G>
      <Rect fill="#D8DCDE" height={30} rx={10} width={19} x={14.5} y={9} />
      <Rect fill="#8C969A" height={21} rx={6} width={11} x={18.5} y={13} />
      <Path d="M24 17V27" stroke="#B9C2C5" strokeLinecap="round" strokeWidth={1.5} />
    </G>
  ),
  g7: (
    <G>
      <Ellipse cx={24} cy={24} fill="#E6E9EA" rx={14} ry={12.5} />
      <Ellipse cx={24} cy={24} fill="#70797D" rx={10} ry={8.5} />
      <Circle cx={28.5} cy={24} fill="#98A3A7" r={1.6} />
    </G>
  ),
  stelo: (
    <G>
      <Ellipse cx={24} cy={24} fill="#E9E4DC" rx={14} ry={12.5} />
      <Ellipse cx={24} cy={24} fill="#C9BBA8" rx={10} ry={8.5} />
      <Circle cx={28.5} cy={24} fill="#F4EFE8" r={1.6} />
    </G>
  ),
  freestyle_libre2: (
    <G>
      <Circle cx={24} cy={24} fill="#F7F7F5" r={15} stroke="#C9CDCE" strokeWidth={1} />
      <Circle cx={24} cy={24} fill="#E1E4E4" r={11} />
      <Circle cx={24} cy={24} fill="#98A3A7" r={1.8} />
    </G>
  ),
  freestyle_libre3: (
    <G>
      <Circle cx={24} cy={24} fill="#F7F7F5" r={11.5} stroke="#C9CDCE" strokeWidth={1} />
      <Circle cx={24} cy={24} fill="#98A3A7" r={1.8} />
    </G>
  ),
};

/** Whether there is a picture of that sensor. */
export const hasSensorPicture = (model?: string): boolean => model !== undefined && model in SHAPES;

/** A sensor as it looks on the arm. */
export function SensorPicture({ model }: { model: string }) {
  const { colors } = useTheme();
  return (
    <Svg aria-hidden height={48} viewBox="5 5 38 38" width={48}>
      <Rect fill={colors.background.tertiary} height={38} rx={8} width={38} x={5} y={5} />
      {SHAPES[model]}
    </Svg>
  );
}
