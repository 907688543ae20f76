import { DaySliderSelectedDaySharedProvider } from '@/data/selected-day/DaySliderSelectedDaySharedProvider';

import { getTodayScreens } from './screenLists';
import { stackOf } from './stackOf';

const NowTabStack = stackOf('NowRoot', getTodayScreens);

/** The Today tab. */
export const NowTab = () => (
  <DaySliderSelectedDaySharedProvider>
    <NowTabStack />
  </DaySliderSelectedDaySharedProvider>
);
