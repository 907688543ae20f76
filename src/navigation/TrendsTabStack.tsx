import { stackOf } from './stackOf';
import { trendsRoutes } from './trendsRoutes';

export const TrendsTabStack = stackOf('TrendsHome', () => trendsRoutes);
