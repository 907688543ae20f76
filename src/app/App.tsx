import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { PlainSignIn } from '@/screens/auth/PlainSignIn';

export const App = () => (
  <ThemeProvider>
    <PlainSignIn />
  </ThemeProvider>
);
