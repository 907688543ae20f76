import { useCallback, useMemo, useState } from 'react';

type Ids = ReadonlySet<string>;
const NONE: Ids = new Set();

/** Which results of tools the member has unfolded. One that was never touched is closed. */
export function useMessageState() {
  const [expandedResponses, setExpanded] = useState(NONE);
  const [interactedResponses, setInteracted] = useState(NONE);
  const toggleResponse = useCallback((id: string) => {
    setInteracted((before) => new Set([...before, id]));
    setExpanded((before) =>
      before.has(id) ? new Set([...before].filter((one) => one !== id)) : new Set([...before, id]),
    );
  }, []);
  return useMemo(
    () => ({ expandedResponses, interactedResponses, toggleResponse }),
    [expandedResponses, interactedResponses, toggleResponse],
  );
}
