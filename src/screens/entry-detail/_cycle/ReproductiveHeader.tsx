/*
 * Draws a banner 200 high with the title centred over four cropped, turned pictures of one flower.
 * The order of the children is the order of painting: flowers first, then a translucent wash that
 * mutes them, then the title, which stays at full strength. The look comes from the theme, and the
 * top padding from the height of the navigation header.
 */
import { Image, type ImageStyle, StyleSheet, View } from 'react-native';

import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { getReproductivePhaseColors } from '@/design-system/theme/cyclePhaseColors';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import flower from '@/images/reproductive_flower.png';

/**
 * The place is spread last, so it supplies the offsets and would win over a default of the same
 * name.
 */
const at = (side: number, turn: number, place: ImageStyle): ImageStyle => ({
  height: side,
  position: 'absolute',
  transform: [{ rotate: `${turn}deg` }],
  width: side,
  ...place,
});
/**
 * Negative offsets push the flowers past the edges, where the banner's hidden overflow crops them:
 * before it is turned, the first shows 176 - 40 = 136 of its width. The list is fixed, so the
 * index can serve as key.
 */
const FLOWERS = [
  at(176, 25, { right: -40, top: -30 }),
  at(150, -15, { bottom: -40, left: -36 }),
  at(60, 45, { left: 84, top: -18 }),
  at(100, -10, { bottom: -36, right: 24 }),
];

/** "My Cycle" among flowers. */
export function ReproductiveHeader() {
  const styles = createStyles(useTheme());
  // The padding counts within the fixed height, so a header of 90 leaves 110 in which the title is
  // centred. The absolutely placed flowers and wash do not move with it.
  const paddingTop = useHeaderHeightPatched();
  return (
    <View style={[styles.banner, { paddingTop }]}>
      {FLOWERS.map((style, index) => (
        <Image accessibilityIgnoresInvertColors key={index} source={flower} style={style} />
      ))}
      <View style={styles.wash} />
      <LargeTitle accessibilityRole="header" fontWeight="600">
        My Cycle
      </LargeTitle>
    </View>
  );
}

/**
 * In the dark, the opacity is appended to the palette colour as text, which needs that colour to
 * be a hex string without alpha.
 */
const createStyles = stylesFromTheme((theme) => {
  const { colors, dangerouslyUsePaletteColors: palette, dark } = theme;
  return {
    banner: {
      alignItems: 'center',
      backgroundColor: dark
        ? palette.red[100] + HexOpacity.percent50
        : getReproductivePhaseColors(theme).menstrual.surface,
      height: 200,
      justifyContent: 'center',
      overflow: 'hidden',
    },
    wash: {
      ...StyleSheet.absoluteFill,
      backgroundColor: dark ? colors.background.primary : colors.background.secondary,
      opacity: dark ? 0.25 : 0.18,
    },
  };
});
