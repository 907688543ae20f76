/*
 * Draws a sleep score as a number in a round badge, tinted with the theme's sleep ring colour.
 */
import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

/** A night's score, from 0 to 100, on a disc. */
export function SleepScoreBadge({ score, size = 40 }: { score: number; size?: number }) {
  // The second of the ring's colours. Opacity suffixes are joined to it as text below, so it has
  // to be a hex string with no alpha of its own.
  const [, color] = useTheme().colors.ringColors.sleep_duration;
  return (
    <View
      accessible
      accessibilityLabel={`Sleep score ${score}`}
      style={{
        alignItems: 'center',
        backgroundColor: color + HexOpacity.percent25,
        borderColor: color + HexOpacity.percent60,
        borderRadius: size / 2,
        borderWidth: 1,
        height: size,
        justifyContent: 'center',
        width: size,
      }}>
      <FootnoteStrong color="primary" maxFontSizeMultiplier={1.1}>
        {score}
      </FootnoteStrong>
    </View>
  );
}
