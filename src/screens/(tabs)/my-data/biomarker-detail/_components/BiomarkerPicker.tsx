/*
 * Offers the biomarkers found in the results as a menu sorted by name and navigates to the detail
 * screen of the chosen one.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { ContextMenuDropdown } from '@/design-system/inputs/ContextMenuDropdown';

interface BiomarkerPickerProps {
  biomarkerId: string;
  displayName?: string;
  /** Of all visits. */
  results?: readonly EnrichedBiomarkerResult[];
}

/** Leads to another biomarker of which the member has a result. */
export function BiomarkerPicker({ biomarkerId, displayName, results }: BiomarkerPickerProps) {
  const { navigate } = useNavigation();
  const options = useMemo(() => {
    // A biomarker measured at several visits appears once, under the name from the last of its
    // results in the list. Without results the menu is empty.
    const names = new Map(results?.map(({ type, displayName: name }) => [type, name]));
    return [...names]
      .map(([value, label]) => ({ value, label }))
      .sort((one, other) => one.label.localeCompare(other.label));
  }, [results]);
  const choose = (key: string) => {
    const biomarkerName = options.find(({ value }) => value === key)?.label;
    // Choosing the biomarker that is already open does nothing, which avoids a second copy of its
    // screen.
    if (key !== biomarkerId) navigate('BiomarkerDetail', { biomarkerId: key, biomarkerName });
  };
  return (
    <ContextMenuDropdown
      onValueChange={choose}
      options={options}
      placeholder="Select biomarker..."
      selectedDisplayText={displayName}
      selectedValue={biomarkerId}
    />
  );
}
