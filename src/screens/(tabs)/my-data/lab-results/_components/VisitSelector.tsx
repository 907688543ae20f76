/*
 * Lets the member choose a visit in a dropdown. Outside, all visits are undefined; inside, they
 * are the option ALL_VISITS. The two are translated in both directions here.
 */
import { ALL_VISITS, useLabVisitOptions } from '@/data/labs/useLabVisitOptions';
import { ContextMenuDropdown } from '@/design-system/inputs/ContextMenuDropdown';

interface VisitSelectorProps {
  selectedVisitId?: string;
  /**
   * Called with undefined when the member picks all visits.
   */
  onVisitChange: (visitId?: string) => void;
}

export function VisitSelector({ selectedVisitId, onVisitChange }: VisitSelectorProps) {
  const { visitOptions, initialLoadInProgress } = useLabVisitOptions();
  return (
    <ContextMenuDropdown
      onValueChange={(value) => onVisitChange(value === ALL_VISITS ? undefined : value)}
      options={visitOptions}
      placeholder={initialLoadInProgress ? 'Loading results...' : 'All Lab Results'}
      selectedValue={selectedVisitId ?? ALL_VISITS}
    />
  );
}
