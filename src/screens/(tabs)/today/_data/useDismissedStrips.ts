import { useCallback } from 'react';

import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';

const GLP1_PROGRAM = 'glp1Program:';

export const glp1ProgramBannerDismissKey = (day: string): string => GLP1_PROGRAM + day;
export const completedChallengeDismissKey = (challengeId: string): string => `completed:${challengeId}`;
export const dayRequirementsMetDismissKey = (challengeId: string, date: string): string =>
  `dayMet:${challengeId}:${date}`;

/** Which strips over Today the member has closed, by their keys. */
export function useDismissedStrips() {
  const [dismissed, setDismissed] = usePersistedOptionalPayload<string[]>('challengeBannerDismissKeys');
  const isDismissed = useCallback((key?: string) => !!key && !!dismissed?.includes(key), [dismissed]);
  const dismiss = (key: string) => {
    // The program's strip is closed for its own day only: nobody asks for those of earlier days.
    const kept = (dismissed ?? []).filter(
      (other) => !key.startsWith(GLP1_PROGRAM) || !other.startsWith(GLP1_PROGRAM),
    );
    setDismissed([...new Set([...kept, key])]);
  };
  return { isDismissed, dismiss };
}
