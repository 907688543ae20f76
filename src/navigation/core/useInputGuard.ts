import { useState } from 'react';

import { alert } from '@/platform/alert';

import { useLeaveGuard } from './useLeaveGuard';

/**
 * For a screen that the member may leave with what they have entered. A link or a notification takes it away only after
 * a question.
 */
export function useInputGuard(values: unknown, isSaving: boolean): void {
  const [first] = useState(values);
  useLeaveGuard({
    mustAsk: (isFromOutside) => isFromOutside && !isSaving && values !== first,
    ask: (leave) =>
      alert('Unsaved Changes', 'There are unsaved changes. Are you sure you want to discard them?', [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Yes, Discard', onPress: leave },
      ]),
  });
}
