import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';

import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { CompareZonesQuery } from './graphql/CompareZonesQuery';
import type { UiZone } from './UiZone';

/** The glucose of each zone as measured, and as its difference from the zone's first value. */
export function useComparedGlucose(zones: readonly UiZone[]) {
  const { data, error, loading } = useQuery(CompareZonesQuery, {
    variables: { ranges: zones.map(({ range }) => range) },
    fetchPolicy: 'cache-and-network',
    skip: !zones.length,
  });
  useEffect(() => {
    if (error) sendErrorReport(error, 'CompareZones');
  }, [error]);
  return { data, error, loading };
}
