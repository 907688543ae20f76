import type { ComponentType } from 'react';

import type { TabRoutes } from '@/navigation/core/routes';

import { MoreTabStack } from './MoreTabStack';
import { NowTab } from './NowTab';
import { trendsRoutes } from './trendsRoutes';
import { TrendsTabStack } from './TrendsTabStack';

/** What the tabs hold. One without a stack has no place in the tab bar. */
export const tabStacks: Partial<Record<keyof TabRoutes, ComponentType>> = {
  NowTab,
  ...(trendsRoutes.some(({ name }) => name === 'TrendsHome') && { TrendsTab: TrendsTabStack }),
  MoreTab: MoreTabStack,
};
