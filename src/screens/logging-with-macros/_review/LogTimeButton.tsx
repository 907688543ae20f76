/*
 * Binds the plain time button to the meal's timestamp in the store and to the action that shows
 * the picker.
 */
import type { ComponentProps } from 'react';

import { LogTimeButton as PlainLogTimeButton } from '@/components/entries/LogTimeButton';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

/**
 * Both props come from the store, so callers cannot pass them.
 */
type LogTimeButtonProps = Omit<ComponentProps<typeof PlainLogTimeButton>, 'logTimestamp' | 'onPress'>;

/** Tells when the meal took place, and opens the picker for another time. */
export function LogTimeButton(props: LogTimeButtonProps) {
  const logTimestamp = useLoggingWithMacrosState((state) => state.logTimestamp);
  const showLogTimePicker = useLoggingWithMacrosState((state) => state.showLogTimePicker);
  // The store's values stand after the spread and would win over props of the same name.
  return <PlainLogTimeButton {...props} logTimestamp={logTimestamp} onPress={showLogTimePicker} />;
}
