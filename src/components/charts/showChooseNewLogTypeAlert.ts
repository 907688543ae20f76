/*
 * Shows an alert with one button for each kind of entry and passes the type of the pressed one to
 * the caller.
 */
import { alert } from '@/platform/alert';

const CHOICES = [
  { text: 'Meal', type: 'FOOD_WITH_MACROS' },
  { text: 'Exercise', type: 'EXERCISE' },
  { text: 'Lifestyle', type: 'LIFESTYLE' },
  { text: 'Note', type: 'NOTE' },
  { text: 'Ignored glucose range', type: 'IGNORED_GLUCOSE_RANGE' },
] as const;

/**
 * Derived from the list, so a new choice widens this type, and callers have to handle it.
 */
export type NewLogType = (typeof CHOICES)[number]['type'];

/** Asks what to create. */
export function showChooseNewLogTypeAlert({ onPressType }: { onPressType(type: NewLogType): void }): void {
  // Cancel has no handler, so onPressType is not called for it.
  alert(
    'Choose log type or action',
    'What would you like to create?',
    [
      ...CHOICES.map(({ text, type }) => ({ text, onPress: () => onPressType(type) })),
      { text: 'Cancel', style: 'destructive' },
    ],
    { cancelable: true },
  );
}
