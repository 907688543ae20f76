import type { SupplementCheckInsRoutes } from '@/navigation/core/routes';
import { SupplementCheckInConfigV2 } from '@/screens/supplement-check-ins/SupplementCheckInConfigV2';
import { SupplementCheckInsReviewV2 } from '@/screens/supplement-check-ins/SupplementCheckInsReviewV2';
import { SupplementCheckInsV2 } from '@/screens/supplement-check-ins/SupplementCheckInsV2';

import type { Screens } from './Screens';
import { stackOf } from './stackOf';

const options = { headerShown: false };

const routes: Screens<SupplementCheckInsRoutes> = {
  SupplementCheckInsSelection: { getComponent: () => SupplementCheckInsV2, options },
  SupplementCheckInConfigV2: { getComponent: () => SupplementCheckInConfigV2, options },
  SupplementCheckInsReviewV2: { getComponent: () => SupplementCheckInsReviewV2, options },
};

/** The set-up task in which supplements are chosen. Once it is done it opens with the review, alone. */
export const SupplementCheckInsV2Navigator = stackOf(undefined, () => routes);
