import { useCallback } from 'react';

import type { HealthKind, HealthRow } from './HealthKind';
import { useReadWhenShown } from './useReadWhenShown';

const NONE: readonly HealthRow[] = [];

/** The rows of a kind, the last record of its reader first. */
export function useGetValuesFromHealthApp<Item>(
  dataFn: HealthKind<Item>['dataFn'],
  formatFn: HealthKind<Item>['formatFn'],
): readonly HealthRow[] {
  const read = useCallback(async () => (await dataFn()).map(formatFn).toReversed(), [dataFn, formatFn]);
  return useReadWhenShown(read) ?? NONE;
}
