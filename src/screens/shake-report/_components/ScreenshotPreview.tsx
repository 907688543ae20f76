/*
 * Shows a small screenshot beside a switch that decides whether it is attached. It keeps no state
 * of its own: the picture and the switch both follow `isWanted` from the parent.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { Switch } from '@/design-system/inputs/Switch';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

interface ScreenshotPreviewProps {
  uri: string;
  /**
   * When false, the picture is faded but not removed, so the member still sees what is left out.
   */
  isWanted: boolean;
  /**
   * Receives the switch's new value, which the parent has to pass back as `isWanted` for the
   * change to show.
   */
  onChange: (isWanted: boolean) => void;
}

/** The picture that goes with the report. It may show health data, so it can stay out. */
export function ScreenshotPreview({ isWanted, onChange, uri }: ScreenshotPreviewProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <Image contentFit="cover" source={uri} style={[styles.picture, !isWanted && styles.leftOut]} />
      <View style={styles.text}>
        <Callout>Attach the screenshot</Callout>
        <Footnote color="secondary">It shows what was on your screen.</Footnote>
      </View>
      <Switch accessibilityLabel="Attach the screenshot" onValueChange={onChange} value={isWanted} />
    </View>
  );
}

/**
 * The fixed size together with the "cover" fit crops a picture of other proportions instead of
 * stretching it.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  picture: {
    backgroundColor: colors.background.tertiary,
    borderRadius: borderRadii.md,
    height: 120,
    width: 60,
  },
  leftOut: { opacity: 0.3 },
  text: { flex: 1 },
}));
