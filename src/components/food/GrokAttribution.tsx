/*
 * Draws a short credit line with the logo behind it, both in the theme's tertiary tone; it takes
 * no touches, so whatever lies beneath stays tappable.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import { GrokLogo } from './GrokLogo';

/** Whose AI reads the description. */
export const GrokAttribution = () => (
  <View pointerEvents="none" style={styles.row}>
    <Footnote color="tertiary" maxFontSizeMultiplier={1.2}>
      Powered by Grok
    </Footnote>
    <GrokLogo color={useTheme().colors.text.tertiary} />
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: 5 } });
