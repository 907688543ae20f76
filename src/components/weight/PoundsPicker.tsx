import { formatWeightValue } from '@/data/weight/formatWeight';
import { EMPTY_WEIGHT_LBS } from '@/data/weight/weightConstants';

import { WeightPicker } from './WeightPicker';

interface PoundsPickerProps {
  weight?: number;
  /** Hears of changes only. */
  onWeightChange: (weight: number) => void;
}

/** The wheels for a weight that may not be known yet. */
export const PoundsPicker = ({ weight, onWeightChange }: PoundsPickerProps) => (
  <WeightPicker
    onValueChange={(text) => {
      if (Number(text) !== weight) onWeightChange(Number(text));
    }}
    selectedValue={formatWeightValue(weight ?? EMPTY_WEIGHT_LBS)}
  />
);
