import { useState } from 'react';

import { getHeightLabel, getHeightOptions, HEIGHT_DEFAULT } from '@/data/user/heights';
import { useUserHeightQuery } from '@/data/user/useUserHeightQuery';
import { Picker } from '@/design-system/inputs/Picker';
import { LoadFailure } from '@/design-system/layout/LoadFailure';

const HEIGHTS = getHeightOptions();
const LABELS = [...HEIGHTS.keys()];
const INCHES = [...HEIGHTS.values()];

/** The place on the wheel that is nearest. A phone measures in parts of an inch, and some members are beyond its ends. */
const placeOnWheel = (inches: number) =>
  getHeightLabel(Math.min(Math.max(...INCHES), Math.max(Math.min(...INCHES), Math.round(inches))));

/**
 * A wheel that begins with the stored height, and the height to save. Until the member turns it that is the stored one,
 * also where the wheel cannot show it, and nothing while that is not known.
 */
export function useHeightPicker() {
  const { data: stored, isLoadingError, refetch } = useUserHeightQuery();
  const [chosen, setChosen] = useState<string>();
  const label = chosen ?? (stored ? placeOnWheel(stored) : HEIGHT_DEFAULT);
  const unturned = stored === undefined ? undefined : stored || HEIGHTS.get(HEIGHT_DEFAULT);
  return {
    inches: chosen ? HEIGHTS.get(chosen) : unturned,
    picker: isLoadingError ? (
      <LoadFailure failure="Your height could not be loaded" refetch={refetch} />
    ) : (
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
