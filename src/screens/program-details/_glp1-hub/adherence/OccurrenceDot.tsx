import { View } from 'react-native';

import type { GLP1OccurrenceStatus } from '@/data/glp1/glp1OccurrenceTrack';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { DashedRing } from './DashedRing';

interface OccurrenceDotProps {
  status: GLP1OccurrenceStatus;
  size: number;
}

/** The sign of an occurrence. None is told by its colour alone. */
export function OccurrenceDot({ status, size }: OccurrenceDotProps) {
  const theme = useTheme();
  const { colors } = theme;
  const styles = createStyles(theme);
  const round = { borderRadius: size / 2, height: size, width: size };
  const glyph = Math.round(size / 2);
  if (status === 'upcoming') return <DashedRing color={colors.text.tertiary} size={size} />;
  if (status === 'completed')
    return (
      <View style={[styles.dot, round, styles.completed]}>
        <TideraCommunityIcon color="primaryBackground" name="check-bold" size={glyph} />
      </View>
    );
  if (status === 'held')
    return (
      <View style={[styles.dot, round, styles.held]}>
        <TideraCommunityIcon color="interactiveTint" name="pause" size={glyph} />
      </View>
    );
  if (status === 'missed')
    return (
      <View style={[styles.dot, round, styles.missed]}>
        <TideraCommunityIcon color="negative" name="close-thick" size={glyph} />
      </View>
    );
  if (status === 'due')
    return (
      <View style={[styles.dot, round, styles.due]}>
        <View style={[styles.point, { height: size / 3, width: size / 3 }]} />
      </View>
    );
  return <View style={[styles.dot, round, status === 'empty' ? styles.empty : styles.noActivity]} />;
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
  noActivity: { backgroundColor: colors.ringBackground },
  due: {
    backgroundColor: colors.text.interactive + HexOpacity.percent20,
    borderColor: colors.text.interactive,
    borderWidth: 2,
  },
  point: { backgroundColor: colors.text.interactive, borderRadius: 10 },
  empty: { borderColor: colors.glassDivider, borderWidth: 1 },
}));
