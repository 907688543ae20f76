/*
 * Shows a rounded score with a small "/100" beside it. The caller owns both shared values and
 * drives them; they are read on the UI thread, so digits and colour change without a render.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { APP_FONT_FAMILY } from '@/constants/app';
import { scoreColors } from '@/design-system/theme/scoreColors';
import { AnimatedTextView } from '@/design-system/typography/AnimatedTextView';

import { AnimatedText } from './AnimatedText';

interface ScoreIndicatorProps {
  animatedScore: SharedValue<number>;
  colorForScore: SharedValue<string>;
}

/** A large score out of 100 that counts and changes colour with an animation. */
export function ScoreIndicator({ animatedScore, colorForScore }: ScoreIndicatorProps) {
  // Rounds before the text is made, so a score on its way to 72.5 passes through whole numbers and
  // ends as "73".
  const score = useDerivedValue(() => String(Math.round(animatedScore.get())));
  // Stands after `outOf` in the style array, so it wins over the fixed colour there.
  const color = useAnimatedStyle(() => ({ color: colorForScore.get() }));
  return (
    <Animated.View entering={FadeIn.delay(100)} exiting={FadeOut} style={styles.row}>
      <AnimatedText color={colorForScore} style={styles.score} text={score} />
      <AnimatedTextView style={[styles.outOf, color]}>/100</AnimatedTextView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  score: {
    color: scoreColors.scoreFill10,
    fontSize: 80,
    fontStyle: 'normal',
    fontWeight: '300',
    minWidth: 105,
  },
  outOf: {
    alignSelf: 'flex-end',
    color: scoreColors.scoreFill10,
    fontFamily: APP_FONT_FAMILY,
    fontSize: 14,
    fontWeight: '600',
    lineHeight: 80,
  },
});
