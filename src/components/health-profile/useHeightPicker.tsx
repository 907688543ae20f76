import { useState } from 'react';

import { getHeightLabel, getHeightOptions, HEIGHT_DEFAULT } from '@/data/user/heights';
import { useGetUserHeight } from '@/data/user/useGetUserHeight';
import { Picker } from '@/design-system/inputs/Picker';

const HEIGHTS = getHeightOptions();
const LABELS = [...HEIGHTS.keys()];

/**
 * A wheel that begins with the stored height, and what it stands at. Until that height is known it stands at nothing
 * that could be saved in its place, unless the member turns it.
 */
export function useHeightPicker() {
  const stored = useGetUserHeight();
  const [chosen, setChosen] = useState<string>();
  // A phone measures in parts of an inch, too.
  const storedLabel = stored ? getHeightLabel(Math.round(stored)) : HEIGHT_DEFAULT;
  const label = chosen ?? (HEIGHTS.has(storedLabel) ? storedLabel : HEIGHT_DEFAULT);
  return {
    inches: chosen || stored !== undefined ? HEIGHTS.get(label) : undefined,
    picker: (
      <Picker
        accessibilityLabel="Height"
        allowFontScaling={false}
        items={LABELS}
        onValueChange={setChosen}
        selectedValue={label}
      />
    ),
  };
}
