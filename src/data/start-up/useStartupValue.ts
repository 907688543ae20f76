import { useEffect } from 'react';

import { useMe } from '@/data/user/useMe';

import { StartupDataManager } from './StartupDataManager';
import { useStartupDataStore } from './useStartupDataStore';

/** Gives what is known at once. The first screen that misses it for a member starts the load. */
export function useStartupValue<Key extends 'minAppVersion' | 'sensorStatus'>(key: Key) {
  const isSignedIn = Boolean(useMe().me);
  const value = useStartupDataStore((state) => state[key]);
  const isMissing = isSignedIn && value === null;
  // Each reading may start a load again after one that has failed.
  useEffect(() => {
    if (isMissing) StartupDataManager.loadIfUnknown();
  });
  return isSignedIn ? value : null;
}
