/*
 * Loads the preview of the check-ins for a program type and passes it to the list, which draws
 * nothing while there are none.
 */
import type { ProgramType } from '@/data/gql/enums';
import { useGetDefaultCheckInConfigurationPreview } from '@/data/programs/useGetDefaultCheckInConfigurationPreview';

import { CheckInList } from './CheckInList';

/** The check-ins that the program brings along. */
export function ProgramCheckInsSection({ programType }: { programType?: ProgramType }) {
  const { configurations } = useGetDefaultCheckInConfigurationPreview(programType);
  return <CheckInList configurations={configurations} title="Check-ins" />;
}
