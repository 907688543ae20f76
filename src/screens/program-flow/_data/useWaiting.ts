import { useCallback, useRef, useState } from 'react';

import { Toast } from '@/design-system/toast/Toast';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

/** What is done sooner goes without a word. */
const PATIENCE_MS = 300;

/** One work at a time, which the member waits for. */
export function useWaiting() {
  const [isWaiting, setIsWaiting] = useState(false);
  const isBusy = useRef(false);
  const waitFor = useCallback(async (work: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    const patience = setTimeout(() => setIsWaiting(true), PATIENCE_MS);
    try {
      await work();
    } catch (error) {
      sendErrorReport(error, 'ProgramFlow.next');
      Toast.show({ type: 'error', text1: 'Something went wrong. Please try again.' });
    } finally {
      clearTimeout(patience);
      isBusy.current = false;
      setIsWaiting(false);
    }
  }, []);
  return { waitFor, isWaiting };
}
