import { useState } from 'react';

import { getConnectableAssistantForConnection } from './connectableAssistants';
import { useAiAssistantConnections } from './useAiAssistantConnections';

/** Waits for the connection that the member is about to make. For an unnamed assistant, any new one counts. */
export function useAiAssistantConnectionForConnect(kind: string) {
  const state = useAiAssistantConnections();
  const { connections, isLoading, isError } = state;
  const [baseline, setBaseline] = useState<ReadonlySet<string>>();
  if (!baseline && !isLoading && !isError) setBaseline(new Set(connections.map(({ id }) => id)));
  const connection = connections.find((candidate) =>
    kind === 'OTHER'
      ? baseline && !baseline.has(candidate.id)
      : getConnectableAssistantForConnection(candidate)?.kind === kind,
  );
  return { ...state, connection };
}
