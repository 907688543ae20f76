import type { ReactNode } from 'react';

import { useSigningOut } from '@/data/session/useSigningOut';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';

/** Takes away all that a member has on view as soon as they sign out. */
export function SignOutGate({ children }: { children: ReactNode }) {
  const isSigningOut = useSigningOut((state) => state.isSigningOut);
  return isSigningOut ? <LoadingMessageWithIndicator message="Signing out" /> : children;
}
