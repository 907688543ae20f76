import { hasRoute } from '@/navigation/core/hasRoute';
import { getLoggingRouteName } from '@/navigation/core/useNavigateToLogging';
import { alert } from '@/platform/alert';

const CHOICES = [
  { text: 'Meal', type: 'FOOD_WITH_MACROS' },
  { text: 'Exercise', type: 'EXERCISE' },
  { text: 'Lifestyle', type: 'LIFESTYLE' },
  { text: 'Note', type: 'NOTE' },
  { text: 'Ignored glucose range', type: 'IGNORED_GLUCOSE_RANGE' },
] as const;

export type NewLogType = (typeof CHOICES)[number]['type'];

const routeOf = (type: NewLogType) =>
  type === 'IGNORED_GLUCOSE_RANGE' ? 'IgnoreGlucose' : getLoggingRouteName(type);

/** Asks what to create. It offers what the app has a screen for. */
export function showChooseNewLogTypeAlert({ onPressType }: { onPressType(type: NewLogType): void }): void {
  const choices = CHOICES.filter(({ type }) => hasRoute(routeOf(type)));
  alert(
    'Choose log type or action',
    'What would you like to create?',
    [
      ...choices.map(({ text, type }) => ({ text, onPress: () => onPressType(type) })),
      { text: 'Cancel', style: 'destructive' },
    ],
    { cancelable: true },
  );
}
