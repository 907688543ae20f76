import { GraphQLProvider } from '@/data/backend/GraphQLProvider';
import { StartupMachineProvider } from '@/data/start-up/StartupMachineProvider';
import { MeProvider } from '@/data/user/MeProvider';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { PlainRoot } from '@/navigation/PlainRoot';

import { SessionGate } from './SessionGate';

export function App() {
  return (
    <ThemeProvider>
      <StartupMachineProvider>
        <SessionGate>
          <GraphQLProvider>
            <MeProvider>
              <PlainRoot />
            </MeProvider>
          </GraphQLProvider>
        </SessionGate>
      </StartupMachineProvider>
    </ThemeProvider>
  );
}
