/*
 * Follows the position of the phone and remembers the last landscape one. Both values live in one
 * state, so they change together.
 */
import { useEffect, useState } from 'react';

import { type PhonePosition, watchPhonePosition } from '@/platform/phonePosition';

const isLandscape = (position: PhonePosition) => position !== 'PORTRAIT';

interface Positions {
  current: PhonePosition;
  latestLandscape: PhonePosition | null;
}

/** How the phone is held, followed only while somebody needs it. */
export function useDeviceOrientation(isNeeded: boolean) {
  const [{ current, latestLandscape }, setPositions] = useState<Positions>({
    current: 'PORTRAIT',
    latestLandscape: null,
  });
  useEffect(() => {
    // When nobody needs it, the watch ends and the last known positions stay. Before the first
    // report, the phone counts as upright.
    if (!isNeeded) return undefined;
    // The returned function ends the watch on unmount.
    return watchPhonePosition((position) =>
      setPositions((before) => ({
        current: position,
        latestLandscape: isLandscape(position) ? position : before.latestLandscape,
      })),
    );
  }, [isNeeded]);
  return {
    deviceIsLandscape: isLandscape(current),
    currentDeviceOrientation: current,
    latestLandscapeDeviceOrientation: latestLandscape,
  };
}
