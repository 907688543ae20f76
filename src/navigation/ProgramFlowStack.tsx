import { ProgramFlowRouterProvider } from '@/screens/program-flow/ProgramFlowRouterProvider';

import { programFlowRoutes } from './programFlowRoutes';
import { stackOf } from './stackOf';

// Whatever it is opened with is its first screen: the way back from there leads out.
const Stack = stackOf(undefined, () => programFlowRoutes);

/** The window in which a program is chosen, set up and changed. What was answered is forgotten when it closes. */
export const ProgramFlowStack = () => (
  <ProgramFlowRouterProvider>
    <Stack />
  </ProgramFlowRouterProvider>
);
