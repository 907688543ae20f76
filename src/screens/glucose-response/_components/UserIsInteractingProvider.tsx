/*
 * Shares one flag between a chart, which sets it, and whatever has to react to the touch.
 */
import { createContext, type Dispatch, type PropsWithChildren, use, useMemo, useState } from 'react';

type State = readonly [isInteracting: boolean, setIsInteracting: Dispatch<boolean>];

/**
 * Null marks a missing provider, so the hook can throw instead of handing out a setter that does
 * nothing.
 */
const UserInteractionContext = createContext<State | null>(null);
UserInteractionContext.displayName = 'UserInteractionContext';

/** Lets a screen know that a finger is on its chart. */
export function UserIsInteractingProvider({ children }: PropsWithChildren) {
  const [isInteracting, setIsInteracting] = useState(false);
  // Readers render again only when the flag changes; the setter keeps its identity.
  const state = useMemo(() => [isInteracting, setIsInteracting] as const, [isInteracting]);
  return <UserInteractionContext value={state}>{children}</UserInteractionContext>;
}

export function useUserIsInteracting(): State {
  const state = use(UserInteractionContext);
  if (!state) throw new Error('useUserIsInteracting must be used within a UserIsInteractingProvider');
  return state;
}
