/*
 * Loads the zone named in the route and hands it to the renderer, where a second one is picked.
 * Loaded covers waiting and failure. A load that ends without a zone is reported, and the screen
 * closes itself.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useLinkedZone } from '@/data/zones/useLinkedZone';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';

import { ZoneCompareSelectRenderer } from './_components/ZoneCompareSelectRenderer';

/** Lets the member choose what to compare a zone with. */
export function ZoneCompareSelect() {
  const { zoneId } = useRoute<RouteOf<'ZoneCompareSelect'>>().params;
  const { goBack } = useNavigation();
  const zone = useLinkedZone(zoneId);
  useNewScreenHeaderStyle('Compare glucose responses');

  // True only when loading is over, didn't fail, and still brought no zone. A failed load stays on
  // screen with its message.
  const isMissing = !zone.isPending && !zone.isLoadingError && !zone.data;
  useEffect(() => {
    if (!isMissing) return;
    sendErrorReport(new Error('ZoneCompareSelect: Reference zone not found in cache'), 'ZoneCompareSelect');
    // Going back waits until the running effect is done. The cleanup cancels it if the screen goes
    // away first, so it can't leave a second screen as well.
    const timer = setTimeout(goBack, 0);
    return () => clearTimeout(timer);
  }, [goBack, isMissing]);

  return (
    <Loaded failure="This glucose response could not be loaded" of={zone}>
      {(known) => known && <ZoneCompareSelectRenderer referenceZone={known} />}
    </Loaded>
  );
}
