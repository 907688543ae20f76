import type { SnapshotFrom } from 'xstate';

import type { StartupMachine } from './StartupMachine';
import { StartupMachineContext } from './StartupMachineContext';

export type StartupState = Parameters<SnapshotFrom<typeof StartupMachine>['matches']>[0];

/** Whether the start-up is in one of the states; none gives false. */
export const useMatchesState = (states?: StartupState | StartupState[]): boolean =>
  StartupMachineContext.useSelector((snapshot) =>
    [states ?? []].flat().some((state) => snapshot.matches(state)),
  );

export const useStartupMachineStateIsOnboarding = (): boolean => useMatchesState('Onboarding');
