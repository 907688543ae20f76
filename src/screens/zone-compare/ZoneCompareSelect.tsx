import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useZoneById } from '@/data/zones/useZoneById';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';

import { ZoneCompareSelectRenderer } from './_components/ZoneCompareSelectRenderer';

/** Lets the member choose what to compare a zone with. */
export function ZoneCompareSelect() {
  const { zoneId } = useRoute<RouteOf<'ZoneCompareSelect'>>().params;
  const { goBack } = useNavigation();
  const { isLoading, value: zone } = useZoneById(zoneId);
  useNewScreenHeaderStyle('Compare glucose responses');

  const isMissing = !isLoading && !zone;
  useEffect(() => {
    if (!isMissing) return;
    sendErrorReport(new Error('ZoneCompareSelect: Reference zone not found in cache'), 'ZoneCompareSelect');
    const timer = setTimeout(goBack, 0);
    return () => clearTimeout(timer);
  }, [goBack, isMissing]);

  if (isLoading) return <LoadingIndicator />;
  return zone && <ZoneCompareSelectRenderer referenceZone={zone} />;
}
