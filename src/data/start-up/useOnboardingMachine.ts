import { StartupMachineContext } from './StartupMachineContext';

/** The machine that leads a new member through the steps. Nothing while none runs. */
export const useOnboardingMachine = () =>
  StartupMachineContext.useSelector(({ children }) => children.OnboardMachine);
