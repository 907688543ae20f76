import { PlainSignIn } from '@/screens/auth/PlainSignIn';

export const App = PlainSignIn;
