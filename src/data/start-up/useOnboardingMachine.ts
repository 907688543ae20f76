import { useSelector } from '@xstate/react';
import { useCallback } from 'react';

import type { OnboardEvent } from './OnboardMachine';
import { StartupMachineContext } from './StartupMachineContext';

type Step = 'NEXT' | 'BACK' | 'SKIP';

/** The machine that leads a new member, or one who changes their answers, from step to step. Nothing while none runs. */
export const useOnboardingMachine = () =>
  StartupMachineContext.useSelector(({ children }) => children.OnboardMachine);

function useSend(type: Step) {
  const machine = useOnboardingMachine();
  return useCallback(() => machine?.send({ type } satisfies OnboardEvent), [machine, type]);
}

export const useOnboardMachineNext = () => useSend('NEXT');
export const useOnboardMachineGoBack = () => useSend('BACK');
export const useOnboardMachineSkip = () => useSend('SKIP');

/** Whether there is such a way from the present step. */
export const useOnboardMachineCan = (type: Step): boolean =>
  useSelector(useOnboardingMachine(), (snapshot) => snapshot?.can({ type }) ?? false);
