/*
 * Draws the warning glyph in the same box as the other log icons, in a fixed yellow on the dark
 * theme and in the theme's warning colour on the light one.
 */
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { palette } from '@/design-system/theme/palette';
import { useTheme } from '@/design-system/theme/useTheme';

import { EntryIconBox, type EntryIconSize } from './EntryIconBox';

/** Marks a rapid glucose change. */
export function GlucoseAnomalyIcon({ size = 'small' }: { size?: EntryIconSize }) {
  const { colors, dark } = useTheme();
  const color = dark ? palette.yellow[50] : colors.text.warning;
  return (
    <EntryIconBox size={size}>
      <TideraIcon name="warning" size={size === 'small' ? 20 : 48} style={{ color }} />
    </EntryIconBox>
  );
}
