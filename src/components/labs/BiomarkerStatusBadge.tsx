/*
 * Shows a coloured pill that says whether a lab result is in range. One boolean decides both the
 * wording and the pair of colours, so they cannot contradict each other. The size affects only
 * padding and corners, while the text stays at 12.
 */
import { View } from 'react-native';

import { getLabStatusColors } from '@/design-system/theme/getLabStatusColors';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface BiomarkerStatusBadgeProps {
  /**
   * Leaving this out, or passing undefined, shows "Out of Range". A caller whose result may be
   * unknown has to decide before rendering the badge.
   */
  isInRange?: boolean;
  size?: 'small' | 'medium' | 'large';
}

export function BiomarkerStatusBadge({ isInRange = false, size = 'medium' }: BiomarkerStatusBadgeProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { fill, text } = getLabStatusColors(theme)[isInRange ? 'inRange' : 'outOfRange'];
  return (
    <View style={[styles[size], { backgroundColor: fill }]}>
      <TideraText color={text} fontSize={12} fontWeight="500" style={styles.text}>
        {isInRange ? 'In Range' : 'Out of Range'}
      </TideraText>
    </View>
  );
}

/**
 * The size prop is used directly as a key, so a new size needs an entry of the same name here.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  small: { borderRadius: borderRadii.md, paddingHorizontal: spacing.xs, paddingVertical: spacing.xxs },
  medium: { borderRadius: borderRadii.md, paddingHorizontal: spacing.s, paddingVertical: spacing.xxs },
  large: { borderRadius: borderRadii.lg, paddingHorizontal: spacing.l, paddingVertical: spacing.s },
  text: { textAlign: 'center' },
}));
