import { formatWeightValue } from '@/data/weight/formatWeight';

import { WeightPicker } from './WeightPicker';

const SHOWN_WITHOUT_WEIGHT = '150';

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
    selectedValue={weight === undefined ? SHOWN_WITHOUT_WEIGHT : formatWeightValue(weight)}
  />
);
