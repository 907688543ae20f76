import type { ComponentType } from 'react';

import type { TabRoutes } from '@/navigation/core/routes';

import { MoreTabStack } from './MoreTabStack';
import { NowTab } from './NowTab';
import { TrendsTabStack } from './TrendsTabStack';

/** What the tabs hold. The logging button has no screen of its own. */
export const tabStacks: Record<Exclude<keyof TabRoutes, 'UseLoggingInstead'>, ComponentType> = {
  NowTab,
  TrendsTab: TrendsTabStack,
  MoreTab: MoreTabStack,
};
