/*
 * Keeps the selection of zones in one state value and opens the comparison with it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { UiZone } from '@/data/zones/UiZone';
import { Toast } from '@/design-system/toast/Toast';

/**
 * The toast below spells out the 5, so both must change together.
 */
const ZONE_COMPARE_MAX = 5;

/** The zones that the member picks to see side by side; none while nothing is being picked. */
export function useCompareZones() {
  const navigation = useNavigation();
  // Undefined means that picking is off, an empty array that it is on with nothing picked.
  // Clearing therefore stays in picking mode, while toggling it off drops the selection.
  const [zonesInCompare, setZones] = useState<UiZone[]>();
  const picked = zonesInCompare ?? [];
  return {
    isPicking: !!zonesInCompare,
    zonesInCompare: picked,
    isFull: picked.length >= ZONE_COMPARE_MAX,
    toggleZoneInCompare(zone: UiZone) {
      const others = picked.filter(({ id }) => id !== zone.id);
      // A shorter list means the zone was already picked, so it can be removed even at the limit.
      if (others.length < picked.length) setZones(others);
      else if (picked.length < ZONE_COMPARE_MAX) setZones([...picked, zone]);
      else Toast.show({ text1: 'You’ve already selected the maximum (5) number of zones.' });
    },
    clearZonesInCompare: () => setZones([]),
    togglePicking: () => setZones(zonesInCompare ? undefined : []),
    navigateToCompare: () => navigation.navigate('ZoneCompare', { zones: picked }),
  };
}
