/*
 * Lays out an icon, a label and a value on one line of the recap. The value takes the width that
 * is left and is aligned to the right, so the values of several rows end at the same edge.
 */
import { View } from 'react-native';

import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import type { TideraTextProps } from '@/design-system/typography/ScaleText';

interface RecapStatusRowProps {
  icon: TideraCommunityIconProps['name'];
  label: string;
  value: string;
  /**
   * Falls back to the primary text color.
   */
  valueColor?: TideraTextProps['color'];
}

/** One line of what the week came to. */
export function RecapStatusRow({ icon, label, value, valueColor = 'primary' }: RecapStatusRowProps) {
  const styles = createStyles(useTheme());
  // Being accessible as a whole, the row is a single stop for a screen reader, which reads label
  // and value together instead of as two separate texts.
  return (
    <View accessible style={styles.row}>
      <TideraCommunityIcon color="tertiary" name={icon} size={18} />
      <FootnoteStrong color="secondary">{label}</FootnoteStrong>
      <Footnote color={valueColor} style={styles.value}>
        {value}
      </Footnote>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 44,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  value: { flex: 1, textAlign: 'right' },
}));
