/*
 * Shows the amount logged for one habit and lets the member drag it from zero to a fifth beyond
 * the goal. The amount lives with the caller: it comes in as a prop and goes back through a
 * callback. The metric picks both the step of the slider and the unit behind the number.
 */
import Slider from '@react-native-community/slider';
import { View } from 'react-native';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import type { HabitLoop } from '@/data/habit-targets/habitLoopsContext';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

/** Of the goal, how far the slider goes. */
const END_SHARE = 1.2;

/**
 * The record type demands an entry for each supported metric, so a new one does not compile until
 * it has a step here. The suffix is glued to the number, which is why some begin with a space:
 * "40g" but "500 steps".
 */
const STEPS: Readonly<Record<SupportedTargetMetricType, [step: number, suffix: string]>> = {
  total_protein: [5, 'g'],
  total_fiber: [2, 'g'],
  total_saturated_fat: [1, 'g'],
  step_count: [500, ' steps'],
  exercise_duration: [5, ' min'],
  sleep_duration: [0.5, ' hrs'],
  strenuous_workouts: [1, ' workouts'],
  spike_free_days: [1, ' days'],
  water_intake: [5, ' oz'],
  mindful_minutes: [5, ' min'],
  net_carbs: [5, 'g'],
  total_calories: [100, ' cal'],
  energy_balance: [1, '%'],
};

interface HabitSliderProps {
  habit: HabitLoop;
  value: number;
  /**
   * Runs during the drag and once more on release, so it has to bear being called twice with the
   * same value.
   */
  onValueChange: (value: number) => void;
}

/** Sets how much of a habit is done. */
export function HabitSlider({ habit: { goal, metric }, value, onValueChange }: HabitSliderProps) {
  const { text } = useTheme().colors;
  const styles = createStyles(useTheme());
  // A goal of 0 would give a slider from 0 to 0. The hooks stand above this return because they
  // must run on each render.
  if (!goal) return null;
  const [step, suffix] = STEPS[metric];
  // For a goal of 15 the track ends at Math.round(15 * 1.2) = 18, so a limit can be exceeded by
  // dragging.
  return (
    <View style={styles.block}>
      <View style={styles.labels}>
        <Callout color="secondary">Amount</Callout>
        <Headline color="interactive">{`${Math.round(value)}${suffix}`}</Headline>
      </View>
      <Slider
        accessibilityLabel="Amount"
        maximumTrackTintColor={text.tertiary + HexOpacity.percent30}
        maximumValue={Math.round(goal * END_SHARE)}
        minimumTrackTintColor={text.interactive}
        minimumValue={0}
        onSlidingComplete={onValueChange}
        onValueChange={onValueChange}
        step={step}
        style={styles.slider}
        thumbTintColor={text.interactive}
        value={value}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  block: { paddingHorizontal: spacing.l },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  slider: { height: 40 },
}));
