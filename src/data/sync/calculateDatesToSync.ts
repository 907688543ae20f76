import { addDays } from 'date-fns/addDays';
import { endOfDay } from 'date-fns/endOfDay';
import { endOfTomorrow } from 'date-fns/endOfTomorrow';
import { min } from 'date-fns/min';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import { LookupDirection } from '@/data/gql/enums';

/** The window of whole days that ends (backwards) or begins (forwards) with the reference's day. Tomorrow is the last day of any. */
export function calculateDatesToSync(direction: LookupDirection, reference: Date | number, days: number) {
  const isBackwards = direction === LookupDirection.Backwards;
  const first = isBackwards ? subDays(reference, days) : reference;
  const last = isBackwards ? reference : addDays(reference, days);
  return { fromDate: startOfDay(first), toDate: min([endOfDay(last), endOfTomorrow()]) };
}
