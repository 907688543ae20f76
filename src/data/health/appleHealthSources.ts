import type { HealthKitSample } from '@/platform/health-store/HealthKitClient';

type Sourced = Pick<HealthKitSample, 'startDate' | 'sourceRevision'>;

export const productTypeOf = ({ sourceRevision }: Sourced) => sourceRevision?.productType ?? 'unknown';

/** Of two sources with as many samples, the one that had them first. */
function findMostFrequentSource(samples: Sourced[]): string | undefined {
  const counts = new Map<string, number>();
  let leader: string | undefined;
  for (const source of samples.map(productTypeOf)) {
    const count = (counts.get(source) ?? 0) + 1;
    counts.set(source, count);
    if (count > (leader === undefined ? 0 : (counts.get(leader) ?? 0))) leader = source;
  }
  return leader;
}

const ofSource = <Sample extends Sourced>(samples: Sample[], source?: string) =>
  samples.filter((sample) => productTypeOf(sample) === source);

/** Several devices may record the same readings. */
export const filterAppleHealthRecordsByMostFrequentSource = <Sample extends Sourced>(samples: Sample[]) =>
  ofSource(samples, findMostFrequentSource(samples));

/** The samples of the device that has recorded the day, also those around it. */
export function filterByMostFrequentSourceOnDay<Sample extends Sourced>(
  samples: Sample[],
  [start, end]: readonly [Date, Date],
): Sample[] {
  const ofDay = samples.filter(({ startDate }) => start <= startDate && startDate <= end);
  return ofSource(samples, findMostFrequentSource(ofDay.length ? ofDay : samples));
}
