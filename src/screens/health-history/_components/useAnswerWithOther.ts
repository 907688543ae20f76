/*
 * Splits a stored list into known option ids and one free text, holds both as state, and joins
 * them again on each render.
 */
import { useState } from 'react';

import {
  buildValuesWithOther,
  extractOtherValue,
  extractSelectedIds,
  toggle,
} from '@/data/health-profile/healthProfileLists';
import type { HealthProfileOption } from '@/data/health-profile/HealthProfileOption';

/** A list of chosen answers with at most one in the member's own words. */
export function useAnswerWithOther(stored: readonly string[], options: readonly HealthProfileOption[]) {
  // The initialisers run on the first render alone, so a later change of the stored list leaves
  // the member's edits as they are.
  const [selectedIds, setSelectedIds] = useState(() => extractSelectedIds(stored, options));
  const [otherValue, setOtherValue] = useState(() => extractOtherValue(stored, options));
  return {
    values: buildValuesWithOther(selectedIds, otherValue),
    group: {
      options,
      selectedIds,
      onSelect: (id: string) => setSelectedIds(toggle(selectedIds, id)),
      otherValue,
      onOtherValueChange: setOtherValue,
    },
  };
}
