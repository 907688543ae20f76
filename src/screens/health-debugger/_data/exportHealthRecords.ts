import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import { parseDate } from '@/lib/dateHelper/formatDate';
import { shareTextFile } from '@/platform/shareTextFile';

import type { HealthKind } from './HealthKind';

interface Export<Raw> extends Pick<NonNullable<HealthKind<never, Raw>['raw']>, 'dataType' | 'rawDataFn'> {
  memberId: string;
  /** As typed. */
  day: string;
  onRead: (records: readonly Raw[]) => void;
}

/** Hands a day's records to the share sheet as a file. False when the member has dismissed it. */
export async function exportHealthRecords<Raw>({
  dataType,
  day,
  memberId,
  onRead,
  rawDataFn,
}: Export<Raw>): Promise<boolean> {
  const date = parseDate(day);
  // The night of a day began on the evening before.
  const from = startOfDay(dataType === 'sleep' ? subDays(date, 1) : date);
  const records = await rawDataFn(from, endOfDay(date));
  onRead(records);
  return shareTextFile({
    name: `${memberId}-${dataType}-${day}.json`,
    text: JSON.stringify(records),
    type: 'application/json',
  });
}
