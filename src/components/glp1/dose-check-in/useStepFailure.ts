import { useEffect, useRef, useState } from 'react';

import { Toast } from '@/design-system/toast/Toast';
import { watchSignOut } from '@/lib/auth/watchSignOut';

/**
 * What a step could not do, for the step to say and to try again. When the sheet has been closed meanwhile, the member
 * hears it all the same.
 */
export function useStepFailure<What>(text: string) {
  const [failure, setFailure] = useState<What | null>(null);
  const [isStillSignedIn] = useState(watchSignOut);
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => void (isThere.current = false);
  }, []);
  const fail = (what: What) => {
    if (isThere.current) setFailure(what);
    else if (isStillSignedIn()) Toast.show({ type: 'error', text1: text, text2: 'Please try again.' });
  };
  return { failure, fail, forget: () => setFailure(null) };
}
