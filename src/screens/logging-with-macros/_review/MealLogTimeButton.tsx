/*
 * Gives the shared time button the meal's timestamp and opens the time picker through the store
 * when pressed.
 */
import type { ComponentProps } from 'react';

import { LogTimeButton } from '@/components/entries/LogTimeButton';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

/**
 * Leaves out the two props that are filled from the store, while the others pass through
 * unchanged.
 */
type MealLogTimeButtonProps = Omit<ComponentProps<typeof LogTimeButton>, 'logTimestamp' | 'onPress'>;

/** Tells when the meal took place, and opens the picker for another time. */
export function MealLogTimeButton(props: MealLogTimeButtonProps) {
  const logTimestamp = useLoggingWithMacrosState((state) => state.logTimestamp);
  const showLogTimePicker = useLoggingWithMacrosState((state) => state.showLogTimePicker);
  return <LogTimeButton {...props} logTimestamp={logTimestamp} onPress={showLogTimePicker} />;
}
