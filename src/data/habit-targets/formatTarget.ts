import { componentsToFlatString, getValueComponents } from './valueComponents';

/** "150 g" */
export const formatTarget = (metric: string, target: number): string =>
  componentsToFlatString(getValueComponents(target, metric, { context: 'GENERIC_GOAL_VALUE' }));
