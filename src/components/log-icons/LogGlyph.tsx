/*
 * Draws a glyph of the Material icon font, either as a normal view with an optional small heart
 * over it or as text within an SVG drawing. Both ways share the choice of the glyph, which falls
 * back to usualName. The SVG way heeds only name and size: colour, style and heart do not reach
 * it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getIconSize } from '@/design-system/icons/getIconSize';
import { isValidMaterialIcon } from '@/design-system/icons/isValidMaterialIcon';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

export interface LogGlyphProps extends Pick<ComponentProps<typeof TideraIcon>, 'color' | 'size' | 'style'> {
  /** The backend names the glyph; one that the icon set does not have becomes the usual one. */
  name?: string | null;
  showStrenuousIcon?: boolean;
  /**
   * Applied last, so it overrides the built-in place of the heart.
   */
  strenuousIconStyle?: StyleProp<ViewStyle>;
  /** For use within a drawing, such as a chart. */
  asSvg?: boolean;
}

/** The glyph that the backend has chosen for a log. */
export function LogGlyph({
  asSvg = false,
  color = 'secondary',
  name,
  showStrenuousIcon = false,
  size = 'medium',
  strenuousIconStyle,
  style,
  usualName,
}: LogGlyphProps & { usualName: keyof typeof MaterialIcons.glyphMap }) {
  // A null, empty or unknown name gives the usual glyph, so an icon that the backend adds later
  // still draws something.
  const glyph = name && isValidMaterialIcon(name) ? name : usualName;
  if (asSvg) return <SvgGlyph name={glyph} size={getIconSize(size)} />;
  return (
    <View style={styles.icon}>
      <TideraIcon color={color} name={glyph} size={size} style={style} />
      {showStrenuousIcon && (
        <View style={[styles.heart, size === 'small' && styles.heartOnSmall, strenuousIconStyle]}>
          <TideraCommunityIcon name="heart" size={10} style={styles.red} />
        </View>
      )}
    </View>
  );
}

/**
 * An icon font is text: the glyph map gives the character's code. SVG text stands on its baseline,
 * so y equals the font size; with y at 0 the glyph would lie above the origin.
 */
function SvgGlyph({ name, size }: { name: keyof typeof MaterialIcons.glyphMap; size: number }) {
  const { colors } = useTheme();
  return (
    <TideraSvgText
      fill={colors.background.primary}
      fontFamily={MaterialIcons.getFontFamily()}
      fontSize={size}
      x={0}
      y={size}>
      {String.fromCodePoint(Number(MaterialIcons.glyphMap[name]))}
    </TideraSvgText>
  );
}

/**
 * The heart is positioned absolutely so that it takes no room and the glyph stays centred.
 */
const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center' },
  heart: { position: 'absolute' },
  heartOnSmall: { left: 26, top: 16 },
  red: { color: palette.red[100] },
});
