import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/theme/palette';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { formatNumber } from '@/lib/formatNumber';

const GROUND = [palette.yellow[50], palette.gray[0], palette.green[100]] as const;
const HANDLE_HEIGHT = 30;
const HANDLE_WIDTH = 10;
/** Room for the longest value, "-1.00". */
const VALUE_WIDTH = 48;
/** How far the value may reach beyond the bar, to stay under its handle. */
const OVERHANG = 8;
/** As a share of the bar. Closer to an end, the value takes the place of the end's label. */
const VALUE_REACH = 0.15;

interface BonusSliderProps {
  /** From -0.1 to 0.1; it is shown ten times as large. */
  bonus: number;
  barHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** How far the foods of a zone moved its score down or up. */
export function BonusSlider({ bonus, barHeight, style }: BonusSliderProps) {
  const styles = createStyles(useTheme());
  const [width, setWidth] = useState(0);
  const place = (bonus * 10 + 1) / 2;
  const x = place * width;
  const valueX = Math.max(-OVERHANG, Math.min(x - VALUE_WIDTH / 2, width - VALUE_WIDTH + OVERHANG));
  const value = formatNumber(bonus * 10, 2, 2);
  return (
    <View
      accessible
      accessibilityLabel={`${value} on a scale from -1 to +1`}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={style}>
      <LinearGradient
        colors={GROUND}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={[styles.bar, { borderRadius: barHeight / 2, height: barHeight }]}
      />
      <View style={styles.ends}>
        <Caption1 style={[styles.low, place < VALUE_REACH && styles.hidden]}>-1</Caption1>
        <Caption1 style={[styles.high, place > 1 - VALUE_REACH && styles.hidden]}>+1</Caption1>
      </View>
      <View style={[styles.handle, { left: x - HANDLE_WIDTH / 2, top: (barHeight - HANDLE_HEIGHT) / 2 }]} />
      <Caption1Strong
        numberOfLines={1}
        style={[styles.value, { left: valueX, top: (barHeight + HANDLE_HEIGHT) / 2 }]}>
        {value}
      </Caption1Strong>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, dark }) => ({
  bar: { borderColor: colors.glassDivider, borderWidth: dark ? 0 : 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  low: { color: dark ? palette.yellow[50] : colors.text.warning },
  high: { color: dark ? palette.green[100] : colors.text.interactive },
  hidden: { opacity: 0 },
  handle: {
    backgroundColor: colors.white,
    borderColor: colors.glassDivider,
    borderRadius: HANDLE_WIDTH / 2,
    borderWidth: 1,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)',
    height: HANDLE_HEIGHT,
    position: 'absolute',
    width: HANDLE_WIDTH,
  },
  value: { position: 'absolute', textAlign: 'center', width: VALUE_WIDTH },
}));
