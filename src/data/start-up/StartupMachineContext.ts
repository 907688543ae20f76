import { createActorContext } from '@xstate/react';

import { StartupMachine } from './StartupMachine';

/** The one actor of the start-up machine: `useSelector` follows its state, `useActorRef` sends it events. */
export const StartupMachineContext = createActorContext(StartupMachine);
