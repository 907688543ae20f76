import { FloatingHealthBannerTabInset } from '@/components/health/FloatingHealthBanner';
import { DaySliderSelectedDaySharedProvider } from '@/data/selected-day/DaySliderSelectedDaySharedProvider';

import { getTodayScreens } from './screenLists';
import { stackOf } from './stackOf';

const NowTabStack = stackOf('NowRoot', getTodayScreens);

/** The Today tab. */
export const NowTab = () => (
  <DaySliderSelectedDaySharedProvider>
    <FloatingHealthBannerTabInset>
      <NowTabStack />
    </FloatingHealthBannerTabInset>
  </DaySliderSelectedDaySharedProvider>
);
