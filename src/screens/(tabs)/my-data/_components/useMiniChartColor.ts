/*
 * Gives the tertiary text colour, with an opacity suffix added to the colour string unless the
 * theme is dark.
 */
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

export function useMiniChartColor(): string {
  const { colors, dark } = useTheme();
  return dark ? colors.text.tertiary : colors.text.tertiary + HexOpacity.percent75;
}
