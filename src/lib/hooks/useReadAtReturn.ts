import { useEffect, useState } from 'react';

import { useAppWasForegrounded } from './useAppState';

/** Reads something of the phone, and again at each return to the app. */
export function useReadAtReturn<V>(read: () => V): V {
  const [value, setValue] = useState(read);
  const cameBack = useAppWasForegrounded();
  useEffect(() => {
    if (cameBack) setValue(read);
  }, [cameBack, read]);
  return value;
}
