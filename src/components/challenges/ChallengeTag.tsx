/*
 * Draws a small rounded label whose text has the theme's colour for its role, on a ground of the
 * same colour at low opacity.
 */
import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';

interface ChallengeTagProps {
  label: string;
  role?: 'accent' | 'interactive' | 'secondary' | 'warning';
}

/** A short word on how things stand. */
export function ChallengeTag({ label, role = 'interactive' }: ChallengeTagProps) {
  const { borderRadii, colors, spacing } = useTheme();
  // The opacity is appended to this string for the ground, so each role's colour must be a hex
  // value without an alpha part.
  const color = colors.text[role];
  return (
    <View
      style={{
        alignSelf: 'flex-start',
        backgroundColor: color + HexOpacity.percent10,
        borderRadius: borderRadii.md,
        paddingHorizontal: spacing.s,
        paddingVertical: spacing.xxs,
      }}>
      <Caption1Strong color={color}>{label}</Caption1Strong>
    </View>
  );
}
