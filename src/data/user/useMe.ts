import { createContext, use } from 'react';

import type { Me } from './getMe';

interface MeContextValue {
  /** Null while signed out and until the member is known. */
  me: Me | null;
  backendError: Error | null;
  clearBackendError(): void;
  refetchMe(): Promise<unknown>;
  /** The member was asked for at least once, whatever came of it. */
  isFetched: boolean;
}

export const MeContext = createContext<MeContextValue | null>(null);

export function useMe(): MeContextValue {
  const value = use(MeContext);
  if (!value) throw new Error('useMe must be used within a MeProvider');
  return value;
}
