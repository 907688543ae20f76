/*
 * Wraps content in a rounded view that clips it and, in the dark theme, lays a second view with a
 * border on top. Both views get the same `shape`, worked out from the props, then the style, then
 * the theme, so the frame follows the clipped corners.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';

const CORNERS = [
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
] as const;

type Corners = Partial<Record<(typeof CORNERS)[number], ViewStyle['borderRadius']>>;

interface GlassBorderProps extends Corners, PropsWithChildren<ViewProps> {
  borderRadius?: ViewStyle['borderRadius'];
  /** A wider, brighter frame. */
  strong?: boolean;
}

/**
 * A strong frame fades from 35 percent white at the top over 25 at the sides to 15 at the bottom.
 * Otherwise the top and right take `highlight`, the bottom and left `edge`.
 */
function getEdges({ colors }: Theme, strong: boolean): ViewStyle {
  const { edge, highlight } = colors.glassBorder;
  const light = (opacity: string) => colors.white + opacity;
  const [top, right, bottom, left] = strong
    ? [
        light(HexOpacity.percent35),
        light(HexOpacity.percent25),
        light(HexOpacity.percent15),
        light(HexOpacity.percent25),
      ]
    : [highlight, highlight, edge, edge];
  return {
    borderBottomColor: bottom,
    borderLeftColor: left,
    borderRightColor: right,
    borderTopColor: top,
    borderWidth: strong ? 1.5 : 1,
  };
}

/** Rounds and clips its content. In the dark theme a frame that catches the light lies over it. */
export function GlassBorder({
  borderBottomLeftRadius,
  borderBottomRightRadius,
  borderRadius,
  borderTopLeftRadius,
  borderTopRightRadius,
  children,
  strong = false,
  style,
  ...props
}: GlassBorderProps) {
  const theme = useTheme();
  const given: Corners = {
    borderBottomLeftRadius,
    borderBottomRightRadius,
    borderTopLeftRadius,
    borderTopRightRadius,
  };
  const { borderRadius: styleRadius, ...flat } = StyleSheet.flatten(style) ?? {};
  const shape: ViewStyle = { borderRadius: borderRadius ?? styleRadius ?? theme.borderRadii.lg };
  // A corner's own radius wins over the common one, and a prop over the style. With `borderRadius`
  // 20 and `borderTopLeftRadius` 0, the top left is square and the others get 20, since `??` keeps
  // a zero.
  for (const corner of CORNERS) {
    const radius = given[corner] ?? flat[corner];
    if (radius !== undefined) shape[corner] = radius;
  }
  // The frame comes after the children to be drawn over them, and lets touches through to them.
  // Being absolute, it takes no room from the content, which a border on the container would.
  return (
    <View {...props} style={[styles.container, flat, shape]}>
      {children}
      {theme.dark && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, shape, getEdges(theme, strong)]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
