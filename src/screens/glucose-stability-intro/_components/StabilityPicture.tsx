/*
 * Draws the two decorative pictures of the introduction as SVG: a restless day behind a steady
 * one, or a week of score bars. Both use a canvas of 320 by 240 units that is scaled to the frame,
 * so their coordinates do not depend on the screen. The data and curves are fixed; the theme
 * supplies the grid colour and the frame.
 */
import { View } from 'react-native';
import { Circle, Line, Path, Rect, Svg } from 'react-native-svg';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { SCORE_COLORS } from '../_utils/stabilityScore';

/**
 * Taken by position, so reordering SCORE_COLORS would recolour the pictures. The week's colours
 * are assigned by hand and do not follow from its scores.
 */
const [LOW = '', MIDDLE = '', HIGH = ''] = SCORE_COLORS;
/**
 * Includes the frame's padding: 284 - 2 * 24 leaves 236 for the drawing.
 */
const HEIGHT = 284;
/** The scores of a week, each with its colour. */
const WEEK = [
  [62, LOW],
  [78, MIDDLE],
  [70, MIDDLE],
  [86, HIGH],
  [81, MIDDLE],
  [92, HIGH],
  [97, HIGH],
] as const;

/** A restless day behind a steady one. */
const Days = ({ grid }: { grid: string }) => (
  <>
    {[50, 100, 150, 200].map((y) => (
      <Line key={y} stroke={grid} strokeWidth={1} x1={0} x2={320} y1={y} y2={y} />
    ))}
    <Path
      d="M0 170C25 170 30 60 56 40S92 215 118 205 150 70 176 58 206 220 232 196 262 84 282 96 305 160 320 150"
      fill="none"
      opacity={0.45}
      stroke={LOW}
      strokeLinecap="round"
      strokeWidth={4}
    />
    <Path
      d="M0 158C36 158 48 132 82 134S134 162 168 156 216 130 246 136 282 150 300 144"
      fill="none"
      stroke={HIGH}
      strokeLinecap="round"
      strokeWidth={6}
    />
    <Circle cx={300} cy={144} fill={HIGH} r={9} />
  </>
);

/** The scores of a week. */
const Week = ({ grid }: { grid: string }) => (
  <>
    <Line stroke={grid} strokeWidth={1} x1={0} x2={320} y1={220} y2={220} />
    {WEEK.map(([score, color], day) => (
      <Rect
        fill={color}
        height={(score - 45) * 3.6}
        key={day}
        rx={11}
        width={22}
        x={14 + day * 45}
        y={214 - (score - 45) * 3.6}
      />
    ))}
  </>
);

/**
 * Week's bars stand on y = 214. A score of 62 is (62 - 45) * 3.6 = 61.2 high and starts at y =
 * 152.8; a score of 45 or less would have no height. The seventh bar ends at x = 14 + 6 * 45 + 22
 * = 306, within the 320.
 */
export function StabilityPicture({ shows }: { shows: 'days' | 'week' }) {
  const theme = useTheme();
  const grid = theme.colors.glassDivider;
  return (
    <View aria-hidden style={createStyles(theme).frame}>
      <Svg height="100%" viewBox="0 0 320 240" width="100%">
        {shows === 'days' ? <Days grid={grid} /> : <Week grid={grid} />}
      </Svg>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark }) => ({
  frame: {
    // The colours of the scores are made for a dark ground.
    backgroundColor: dark ? colors.background.secondary : colors.text.primary,
    borderRadius: borderRadii.xl,
    height: HEIGHT,
    marginBottom: 47,
    marginHorizontal: 22,
    marginTop: 22,
    padding: 24,
  },
}));
