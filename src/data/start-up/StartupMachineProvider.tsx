/*
 * Provides the start-up machine to the app, resumed from its stored snapshot, and stores it again
 * when the app goes to the background. The listener sits inside the provider because it needs the
 * actor from its context.
 */
import { type ReactNode, useEffect, useState } from 'react';

import { useAppWasBackgrounded } from '@/lib/hooks/useAppState';

import { StartupMachineContext } from './StartupMachineContext';
import { readSnapshot, storeSnapshot } from './storedSnapshot';

function MachineListener() {
  const actor = StartupMachineContext.useActorRef();
  const isAway = useAppWasBackgrounded();
  useEffect(() => {
    if (isAway) storeSnapshot(actor);
  }, [actor, isAway]);
  return null;
}

export function StartupMachineProvider({ children }: { children: ReactNode }) {
  // The initializer reads the storage on the first render only.
  const [options] = useState(() => ({ snapshot: readSnapshot() }));
  return (
    <StartupMachineContext.Provider options={options}>
      <MachineListener />
      {children}
    </StartupMachineContext.Provider>
  );
}
