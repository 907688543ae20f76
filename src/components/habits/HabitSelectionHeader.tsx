import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { METRIC_UNIT_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { getHabitMetricPrimaryColor } from './getHabitMetricPrimaryColor';
import { type FillableRing, FillableRings } from './rings/FillableRings';

const RINGS_SIZE = 100;
const LARGEST_TEXT = 1.2;
const PULSE = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** Grows once, a moment after its text has changed. */
function Prompt({ text, isHighlighted }: { text: string; isHighlighted: boolean }) {
  const { colors } = useTheme();
  const scale = useSharedValue(1);
  useEffect(() => {
    scale.set(withDelay(300, withSequence(withTiming(1.15, PULSE), withDelay(100, withTiming(1, PULSE)))));
  }, [scale, text]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Animated.View accessibilityLiveRegion="polite" style={style}>
      <Headline color={isHighlighted ? colors.text.accent : 'secondary'}>{text}</Headline>
    </Animated.View>
  );
}

interface HabitSelectionHeaderProps {
  /** The outer ring first. */
  selectedHabitData: readonly [FillableRing, FillableRing, FillableRing];
  promptLabel?: string;
  highlightPrompt: boolean;
}

/** The rings as they will be, and how many habits are still missing. */
export function HabitSelectionHeader({
  selectedHabitData,
  promptLabel,
  highlightPrompt,
}: HabitSelectionHeaderProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const chosen = selectedHabitData.flatMap((ring) => (ring === 'not_selected' ? [] : [ring.ringKey]));
  return (
    <View style={styles.header}>
      <View style={styles.rings}>
        <FillableRings rings={selectedHabitData} size={RINGS_SIZE} />
        {chosen.length > 0 && (
          <View style={styles.labels}>
            {chosen.map((metric) => (
              <Callout
                color={getHabitMetricPrimaryColor(metric, theme)}
                key={metric}
                maxFontSizeMultiplier={LARGEST_TEXT}
                numberOfLines={1}>
                {METRIC_UNIT_NAME_MAPPING[metric]}
              </Callout>
            ))}
          </View>
        )}
      </View>
      <Body color="secondary">{chosen.length} of 3 habits selected</Body>
      {promptLabel && <Prompt isHighlighted={highlightPrompt} text={promptLabel} />}
      <Footnote color="tertiary" maxFontSizeMultiplier={LARGEST_TEXT} style={styles.note}>
        Your habit loops will appear as rings on your Today screen
      </Footnote>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { alignItems: 'center', gap: spacing.s, padding: spacing.m },
  rings: { alignItems: 'center', flexDirection: 'row', gap: spacing.ml },
  labels: { flexShrink: 1, gap: spacing.xs },
  note: { textAlign: 'center' },
}));
