/*
 * Renders the stack of trendsRoutes and runs useDisplayStabilityOnboarding along with it, outside
 * its screens.
 */
import { stackOf } from './stackOf';
import { trendsRoutes } from './trendsRoutes';
import { useDisplayStabilityOnboarding } from './useDisplayStabilityOnboarding';

const MyDataStack = stackOf('TrendsHome', () => trendsRoutes);

export function TrendsTabStack() {
  useDisplayStabilityOnboarding();
  return <MyDataStack />;
}
