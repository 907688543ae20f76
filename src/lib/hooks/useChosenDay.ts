import { useState } from 'react';

import { useTodaysDateStr } from './useTodaysDateStr';

/**
 * The "yyyy-MM-dd" day that a view shows: the one that the member has chosen there, else the newest that it has. A view
 * that stays open thus moves on with the days.
 */
export function useChosenDay(
  initialDay?: string,
  lastDay?: string,
): [day: string, choose: (day: string) => void] {
  const today = useTodaysDateStr();
  const newest = lastDay ?? today;
  const [chosen, setChosen] = useState(initialDay);
  return [chosen ?? newest, (day) => setChosen(day === newest ? undefined : day)];
}
