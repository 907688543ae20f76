import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { PERIOD_MAPPING } from '@/data/habit-targets/habitMetrics';
import { numberWithComma, useValueComponents } from '@/data/habit-targets/valueComponents';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { Title3 } from '@/design-system/typography/Title3';
import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';

/** In the metric's unit. */
const STEPS: Readonly<Record<SupportedTargetMetricType, { step: number; lowest: number }>> = {
  step_count: { step: 250, lowest: 5000 },
  sleep_duration: { step: 15 * MINUTE_MS, lowest: 5 * HOUR_MS },
  exercise_duration: { step: 5 * MINUTE_MS, lowest: 15 * MINUTE_MS },
  total_fiber: { step: 5, lowest: 20 },
  total_protein: { step: 5, lowest: 40 },
  spike_free_days: { step: 1, lowest: 1 },
  strenuous_workouts: { step: 1, lowest: 1 },
  water_intake: { step: 4, lowest: 48 },
  mindful_minutes: { step: 10, lowest: 10 },
  total_saturated_fat: { step: 5, lowest: 5 },
  net_carbs: { step: 5, lowest: 20 },
  total_calories: { step: 100, lowest: 1200 },
  energy_balance: { step: 0, lowest: 0 },
};

interface GoalSelectorProps {
  metricType: SupportedTargetMetricType;
  value: number;
  onUpdate: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A target between two buttons that lower and raise it. */
export function GoalSelector({ metricType, value, onUpdate, style }: GoalSelectorProps) {
  const styles = createStyles(useTheme());
  const { step, lowest } = STEPS[metricType];
  const components = useValueComponents(value, metricType, { context: 'GENERIC_GOAL_VALUE' });
  const button = (type: 'minus' | 'plus', next: number) => (
    <PressableWithHighlight
      accessibilityLabel={type === 'minus' ? 'Lower the target' : 'Raise the target'}
      onPress={() => onUpdate(next)}
      pressableId={`goalSelector.step[${type}]`}
      style={styles.button}>
      <TideraCommunityIcon color="positiveBackground" name={type} />
    </PressableWithHighlight>
  );
  return (
    <View style={[styles.row, style]}>
      {button('minus', Math.min(value, Math.max(lowest, value - step)))}
      <View accessibilityLiveRegion="polite" style={styles.value}>
        <LargeTitle>
          {components.map(({ value: number, unit }, index) => (
            <LargeTitle key={index}>
              {index > 0 && ' '}
              {numberWithComma(number)}
              {unit && <Title3> {unit}</Title3>}
            </LargeTitle>
          ))}
        </LargeTitle>
        <Title3 color="secondary">/ {PERIOD_MAPPING[metricType]}</Title3>
      </View>
      {button('plus', value + step)}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    alignItems: 'center',
    backgroundColor: colors.text.interactive,
    borderRadius: 24,
    height: 48,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 48,
  },
  value: { alignItems: 'center', flexShrink: 1 },
}));
