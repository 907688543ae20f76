/*
 * Sets a title in one row behind the energy check-in icon. The text follows the system font size
 * by a tenth at most, so that it cannot push the rest out of a card of fixed height.
 */
import { View } from 'react-native';

import { EnergyCheckInIcon } from '@/components/check-ins/checkInIcons';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

export function EnergyCardTitle({ title }: { title: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <EnergyCheckInIcon size={24} />
      <Headline maxFontSizeMultiplier={1.1}>{title}</Headline>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
