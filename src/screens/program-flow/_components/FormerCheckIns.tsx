/*
 * Compares the member's check-ins with those of the program in the current run and lists the ones
 * that the program does not have.
 */
import { useGetUserCheckInConfiguration } from '@/data/check-ins/useCheckInConfigurations';
import { useGetDefaultCheckInConfigurationPreview } from '@/data/programs/useGetDefaultCheckInConfigurationPreview';
import { Loaded } from '@/design-system/layout/Loaded';

import { useProgramFlow } from '../_data/programFlowContext';
import { useGLP1Submit } from '../_data/useGLP1Submit';
import { CheckInList } from './CheckInList';

/** The member's check-ins that end with the start of the program. */
export function FormerCheckIns() {
  const { run } = useProgramFlow();
  const { replacesCheckIns } = useGLP1Submit();
  const query = useGetUserCheckInConfiguration();
  const { configurations } = useGetDefaultCheckInConfigurationPreview(run?.programType);
  // An empty preview has to stop here: with nothing to compare against, the filter below would
  // list every present check-in as ending.
  if (!replacesCheckIns || !configurations.length) return null;
  // Matched by check-in id. If the member has A and B and the program brings B and C, only A is
  // listed.
  return (
    <Loaded failure="Your check-ins could not be loaded" isSmall of={query}>
      {(present) => (
        <CheckInList
          configurations={present.filter(
            (own) => !configurations.some(({ checkIn }) => checkIn.id === own.checkIn.id),
          )}
          title="Check-ins That End"
        />
      )}
    </Loaded>
  );
}
