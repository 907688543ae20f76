import { getMoreScreens } from './screenLists';
import { stackOf } from './stackOf';

export const MoreTabStack = stackOf('MoreHome', getMoreScreens);
