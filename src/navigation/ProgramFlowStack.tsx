import { ProgramFlowProvider } from '@/screens/program-flow/ProgramFlowProvider';

import { programFlowRoutes } from './programFlowRoutes';
import { stackOf } from './stackOf';

const Stack = stackOf('ProgramSettings', () => programFlowRoutes);

/** The window in which a program is chosen, set up and changed. What was answered is forgotten when it closes. */
export const ProgramFlowStack = () => (
  <ProgramFlowProvider>
    <Stack />
  </ProgramFlowProvider>
);
