import { useEffect, useRef } from 'react';

import { onBackPress } from '@/platform/backPress';

/** While it is on view, the phone's way back does this, and nothing below it hears of it. */
export function useBackPress(onBack: () => void): void {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(
    () =>
      onBackPress(() => {
        latest.current();
        return true;
      }),
    [],
  );
}
