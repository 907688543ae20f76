/*
 * Builds the grounds, corners and spacing of cards from the theme, along with the padding of a
 * screen's content.
 */
import { StyleSheet } from 'react-native';

import { APP_FONT_FAMILY } from '@/constants/app';
import { Layout } from '@/constants/Layout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

const { margin, padding } = Layout;

/**
 * `glassCard` does not clip, because `GlassBorder` does so itself; `glassCardNoFrost` adds the
 * clipping for glass without that frame. The `flex: 1` of both grounds lets a card share the
 * height of its parent.
 */
export const createCardStyles = stylesFromTheme(({ colors, dark }) => ({
  card: {
    backgroundColor: dark ? colors.background.tertiary : colors.background.secondary,
    flex: 1,
    overflow: 'hidden',
  },
  glassCard: { backgroundColor: colors.background.glass, flex: 1 },
  glassCardNoFrost: { overflow: 'hidden' },
  roundCorners: { borderRadius: 20 },
  content: { paddingHorizontal: padding.screenHorizontal, paddingVertical: padding.screenVertical },
  textStyle: { fontFamily: APP_FONT_FAMILY },
  defaultCardPadding: { padding: padding.card },
  defaultCardMargin: { marginVertical: margin.cardVertical },
  highlight: StyleSheet.absoluteFill,
}));
