/*
 * Connects the shared time picker to the meal in the store, which holds both its visibility and
 * the timestamp it starts from.
 */
import { memo } from 'react';

import { LogTimePickerModal } from '@/components/entries/LogTimePickerModal';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

/** Changes when the meal took place. */
export const MainLoggingFlowLogTimePickerModal = memo(function MainLoggingFlowLogTimePickerModal() {
  const isShowing = useLoggingWithMacrosState((state) => state.isShowingLogTimePicker);
  const logTimestamp = useLoggingWithMacrosState((state) => state.logTimestamp);
  const hide = useLoggingWithMacrosState((state) => state.hideLogTimePicker);
  const updateLogTimestamp = useLoggingWithMacrosState((state) => state.updateLogTimestamp);
  // Confirming passes the new timestamp with changedViaTimePicker set, so the store can tell this
  // change from others. The handler does not call hide itself.
  return (
    <LogTimePickerModal
      hide={hide}
      isShowing={isShowing}
      logTimestamp={logTimestamp}
      onUpdateButtonPress={(timestamp) => updateLogTimestamp({ timestamp, changedViaTimePicker: true })}
    />
  );
});
