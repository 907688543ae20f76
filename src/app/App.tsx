import { GraphQLProvider } from '@/data/backend/GraphQLProvider';
import { useSession } from '@/data/session/useSession';
import { MeProvider } from '@/data/user/MeProvider';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { PlainSignIn } from '@/screens/auth/PlainSignIn';

export function App() {
  const isRestored = useSession((session) => session.isRestored);
  return (
    <ThemeProvider>
      {isRestored && (
        <GraphQLProvider>
          <MeProvider>
            <PlainSignIn />
          </MeProvider>
        </GraphQLProvider>
      )}
    </ThemeProvider>
  );
}
