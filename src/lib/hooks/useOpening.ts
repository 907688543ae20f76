import { useCallback, useState } from 'react';

/**
 * Whether a sheet is open, and for what. `close` belongs to the opening that is on view when it is taken: an answer
 * that comes late closes nothing that the member has opened since.
 */
export function useOpening<What = void>(isOpenAtFirst = false) {
  const [opening, setOpening] = useState<{ what?: What } | undefined>(isOpenAtFirst ? {} : undefined);
  return {
    isOpen: opening !== undefined,
    opened: opening?.what,
    open: useCallback((what: What) => setOpening({ what }), []),
    close: () => setOpening((now) => (now === opening ? undefined : now)),
  };
}
