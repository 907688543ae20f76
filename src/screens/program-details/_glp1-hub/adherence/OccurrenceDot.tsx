/*
 * Draws the mark for one occurrence status at whatever size the caller asks for, so the tracks and
 * the legend share the same signs. An upcoming occurrence becomes a dashed ring; the other
 * statuses become a round view styled by the status name, with an icon or a small point inside
 * where one is defined. Inner parts are scaled from the size, so they keep their proportions.
 */
import { View } from 'react-native';

import type { GLP1OccurrenceStatus } from '@/data/glp1/glp1OccurrenceTrack';
import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { DashedRing } from './DashedRing';

/**
 * Partial on purpose: a status without an entry gets no icon and is told apart by its fill, its
 * border or the point.
 */
const GLYPHS: Partial<Record<GLP1OccurrenceStatus, Pick<TideraCommunityIconProps, 'color' | 'name'>>> = {
  completed: { color: 'primaryBackground', name: 'check-bold' },
  held: { color: 'interactiveTint', name: 'pause' },
  missed: { color: 'negative', name: 'close-thick' },
};

interface OccurrenceDotProps {
  status: GLP1OccurrenceStatus;
  size: number;
}

/** The sign of an occurrence. None is told by its colour alone. */
export function OccurrenceDot({ status, size }: OccurrenceDotProps) {
  const theme = useTheme();
  const { colors } = theme;
  const styles = createStyles(theme);
  // Has to return before the styles are looked up, as there is no style named upcoming.
  if (status === 'upcoming') return <DashedRing color={colors.text.tertiary} size={size} />;
  // At size 26 the icon is 13 wide and the point of a due dot about 8.7; at size 14 the icon is 7.
  const glyph = GLYPHS[status];
  return (
    <View style={[styles.dot, { borderRadius: size / 2, height: size, width: size }, styles[status]]}>
      {glyph && <TideraCommunityIcon {...glyph} size={Math.round(size / 2)} />}
      {status === 'due' && <View style={[styles.point, { height: size / 3, width: size / 3 }]} />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, dark }) => ({
  dot: { alignItems: 'center', justifyContent: 'center' },
  completed: { backgroundColor: colors.text.interactive },
  held: {
    backgroundColor: colors.text.interactive + HexOpacity.percent20,
    borderColor: colors.text.interactive,
    borderWidth: 1,
  },
  missed: {
    backgroundColor: dark ? colors.text.negative + HexOpacity.percent20 : colors.background.negative,
  },
  no_activity: { backgroundColor: colors.ringBackground },
  due: {
    backgroundColor: colors.text.interactive + HexOpacity.percent20,
    borderColor: colors.text.interactive,
    borderWidth: 2,
  },
  point: { backgroundColor: colors.text.interactive, borderRadius: 10 },
  empty: { borderColor: colors.glassDivider, borderWidth: 1 },
}));
