/*
 * Shows two figures of a zone side by side, the glucose peak and the minutes above target. Both go
 * through formatters that return text, and HeaderItem draws them alike. The peak alone can become
 * a button: once it reaches the highest value on display, a press explains that limit in a toast,
 * and a press on the toast opens an article.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { formatGlucoseToDisplay, formatTimeAboveToDisplay } from '@/data/glucose/glucoseTexts';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import type { UiZone } from '@/data/zones/UiZone';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Caption1 } from '@/design-system/typography/Caption1';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

const HIGH_GLUCOSE_ARTICLE = 'learn-contents/help/low-and-high-glucose-data';

interface ZoneStatsProps {
  /**
   * Asks for the stats alone, so a caller needs no complete zone.
   */
  zone: Pick<UiZone, 'stats'>;
  style?: StyleProp<ViewStyle>;
}

/** How high glucose rose over a zone, and for how long it was above the target. */
export function ZoneStats({ zone: { stats }, style }: ZoneStatsProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { max } = useMinMaxGlucoseDisplayRange();
  // Handed to the peak only when the reading is at or over the limit. With a max of 400, a peak of
  // 400 can be pressed and one of 399 cannot; a missing peak cannot either.
  const explainMaximum = () =>
    Toast.show({
      text1: `Tidera only displays glucose readings up to ${max} mg/dL.`,
      text2: 'Tap to learn more.',
      onPress: () => navigation.navigate('LearnContent', { slug: HIGH_GLUCOSE_ARTICLE }),
    });
  return (
    <View style={[styles.row, style]}>
      <HeaderItem
        onPress={stats.peak !== undefined && stats.peak >= max ? explainMaximum : undefined}
        title="Peak"
        unit="mg/dL"
        value={formatGlucoseToDisplay({ value: stats.peak, maxDisplayValue: max })}
      />
      <View style={styles.separator} />
      <HeaderItem
        isAtEnd
        title="Above Target"
        unit="min"
        value={formatTimeAboveToDisplay(stats.timeAboveRange)}
      />
    </View>
  );
}

interface HeaderItemProps {
  title: string;
  value: string;
  unit: string;
  /**
   * Aligns the texts to the right, for the item at the far edge of the row.
   */
  isAtEnd?: boolean;
  onPress?: () => void;
}

function HeaderItem({ title, value, unit, isAtEnd = false, onPress }: HeaderItemProps) {
  const styles = createStyles(useTheme());
  // Grouped as one accessible element, so a screen reader says "Peak: 132 mg/dL" in one go instead
  // of the figure and its title apart.
  const figure = (
    <View accessible accessibilityLabel={`${title}: ${value} ${unit}`} style={isAtEnd && styles.atEnd}>
      <FootnoteStrong maxFontSizeMultiplier={1.2} numberOfLines={1}>{`${value} ${unit}`}</FootnoteStrong>
      <Caption1 allowFontScaling={false} color="tertiary">
        {title}
      </Caption1>
    </View>
  );
  // Without a handler the figure stays a plain view, so it takes no touch from a card around it.
  return onPress ? <OpacityButton onPress={onPress}>{figure}</OpacityButton> : figure;
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.sm, justifyContent: 'space-between' },
  atEnd: { alignItems: 'flex-end' },
  separator: { backgroundColor: colors.background.quaternary, width: 1 },
}));
