/*
 * Hands the zones from the route's params to CompareZones, inside a scrolling screen with a fixed
 * title. The params carry whole zones, not ids, so nothing has to be looked up here.
 */
import { useRoute } from '@react-navigation/native';

import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import type { RouteOf } from '@/navigation/core/routes';

import { CompareZones } from './_components/CompareZones';

/** Two to five glucose responses over one another. */
export function ZoneCompare() {
  const { zones } = useRoute<RouteOf<'ZoneCompare'>>().params;
  useNewScreenHeaderStyle('Compare Zones');
  return (
    <ScrollingScreenContainer contentContainerStyle={{ paddingHorizontal: 8, paddingVertical: 32 }}>
      <CompareZones zones={zones} />
    </ScrollingScreenContainer>
  );
}
