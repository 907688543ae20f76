/*
 * Puts the stack of `todayRoutes`, which starts at `NowRoot`, under two providers, so that its
 * screens share one instance of each, whichever of them is in front.
 */
import { FloatingHealthBannerTabInset } from '@/components/health/FloatingHealthBanner';
import { DaySliderSelectedDaySharedProvider } from '@/data/selected-day/DaySliderSelectedDaySharedProvider';

import { stackOf } from './stackOf';
import { todayRoutes } from './todayRoutes';

const NowTabStack = stackOf('NowRoot', () => todayRoutes);

/** The Today tab. */
export const NowTab = () => (
  <DaySliderSelectedDaySharedProvider>
    <FloatingHealthBannerTabInset>
      <NowTabStack />
    </FloatingHealthBannerTabInset>
  </DaySliderSelectedDaySharedProvider>
);
