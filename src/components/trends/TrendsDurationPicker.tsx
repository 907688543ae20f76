/*
 * Offers four fixed durations in a segmented control and keeps no choice itself: the parent holds
 * the selected one and learns of a new one through onChange.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';

/**
 * The literal types survive through as const, so each key fits TrendsDuration.
 */
const OPTIONS = (['7d', '14d', '30d', '90d'] as const).map((key) => ({ key, label: key }));

interface TrendsDurationPickerProps {
  selectedDuration: TrendsDuration;
  onChange: (duration: TrendsDuration) => void;
  style?: StyleProp<ViewStyle>;
}

export const TrendsDurationPicker = ({ selectedDuration, onChange, style }: TrendsDurationPickerProps) => (
  <SegmentedControl
    onValueChange={onChange}
    options={OPTIONS}
    selectedValue={selectedDuration}
    style={style}
  />
);
