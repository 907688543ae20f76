import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { Toast } from '@/design-system/toast/Toast';
import type { ToastOptions } from '@/design-system/toast/toastStore';
import { logger } from '@/lib/instrumentation/logger';

/** Goes back from a page that was opened without saying of what, as by a broken link, and says so. */
export function useLeaveWithoutId(id: string | undefined, logLine: string, toast: ToastOptions): void {
  const { goBack } = useNavigation();
  const isMissing = !id;
  useEffect(() => {
    if (!isMissing) return;
    logger.error(logLine);
    Toast.show(toast);
    goBack();
  }, [goBack, isMissing, logLine, toast]);
}
