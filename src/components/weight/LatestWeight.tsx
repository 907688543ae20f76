import type { ReactNode } from 'react';

import { useLatestWeight } from '@/data/weight/useLatestWeight';
import type { WeightReading } from '@/data/weight/useMostRecentWeightData';
import { Loaded } from '@/design-system/layout/Loaded';

/** Draws what begins with the member's latest weight, once it is known whether there is one. */
export const LatestWeight = ({ children }: { children: (latest?: WeightReading) => ReactNode }) => (
  <Loaded failure="Your latest weight could not be loaded" of={useLatestWeight({ isForEntry: true })}>
    {(latest) => children(latest ?? undefined)}
  </Loaded>
);
