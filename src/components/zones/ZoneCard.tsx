import { memo } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';
import { useFoodLogsOnceLoaded } from '@/data/logs/hooks/useFoodLogsOnceLoaded';
import { useZoneById } from '@/data/zones/useZoneById';
import { Skeleton } from '@/design-system/skeleton/Skeleton';

import { ZoneCardComponent, type ZoneCardLooks } from './ZoneCardComponent';

const NO_ENTRIES: UiEntry[] = [];

/** The card of a zone that is known by its id. It follows the zone and its logs. */
export const ZoneCard = memo(function ZoneCard({ id, ...looks }: ZoneCardLooks & { id: string }) {
  const { isLoading, value: zone } = useZoneById(id);
  const { foodLogs, hasFailed } = useFoodLogsOnceLoaded(zone?.entries ?? NO_ENTRIES);
  if (isLoading) return <ZoneCardSkeleton />;
  return <ZoneCardComponent {...looks} foodLogsWithFoodItems={foodLogs} hideMacros={hasFailed} zone={zone} />;
});

export const ZoneCardSkeleton = () => <Skeleton height={150} radius={20} />;
