/*
 * Draws a row with the words "Powered by" and the partner's mark, made of vector leaves and two
 * lines of text. The viewBox has the same size as the drawing, 80 by 28, so one unit is one point:
 * the leaves end at x 19 and the words begin at 25. Screen readers get the row as one element with
 * one label.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

/** A leaf for each season, around one point. */
const LEAVES = [
  'M9 13C2 13 1 10 1 5C6 5 9 6 9 13Z',
  'M11 13C11 6 14 5 19 5C19 10 18 13 11 13Z',
  'M11 15C18 15 19 18 19 23C14 23 11 22 11 15Z',
  'M9 15C9 22 6 23 1 23C1 18 2 15 9 15Z',
].join('');

/** Names the partner whom the dietitians work for. */
export function PoweredBySeasonHealth({ style }: { style?: StyleProp<ViewStyle> }) {
  // The same colour fills the leaves and both words, so the mark changes with the theme as a
  // whole.
  const { primary } = useTheme().colors.text;
  return (
    <View accessibilityLabel="Powered by Season Health" accessible style={[styles.row, style]}>
      <FootnoteStrong>Powered by</FootnoteStrong>
      <Svg height={28} viewBox="0 0 80 28" width={80}>
        <Path d={LEAVES} fill={primary} />
        <TideraSvgText fill={primary} fontSize={14} fontWeight="600" x={25} y={14}>
          season
        </TideraSvgText>
        <TideraSvgText fill={primary} fontSize={11} fontWeight="500" letterSpacing={1} x={25} y={25}>
          health
        </TideraSvgText>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 6, justifyContent: 'center' },
});
