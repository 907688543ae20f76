import { getTodayScreens } from './screenLists';
import { stackOf } from './stackOf';

/** The Today tab. */
export const NowTab = stackOf('NowRoot', getTodayScreens);
