/*
 * Makes the stack that starts at `MoreHome` from the `moreRoutes` table.
 */
import { moreRoutes } from './moreRoutes';
import { stackOf } from './stackOf';

export const MoreTabStack = stackOf('MoreHome', () => moreRoutes);
