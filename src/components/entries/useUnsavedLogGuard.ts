import { useState } from 'react';

import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { alert } from '@/platform/alert';

/** The member may close a log that they are writing. Nothing else may without a question, once it has changed. */
export function useUnsavedLogGuard(values: unknown, isSaving: boolean): void {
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
