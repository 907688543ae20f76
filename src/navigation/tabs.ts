import type { ComponentType } from 'react';

import type { TabRoutes } from '@/navigation/core/routes';

import { MoreTabStack } from './MoreTabStack';
import { NowTab } from './NowTab';

/** What the tabs hold. One without a stack has no place in the tab bar. */
export const tabStacks: Partial<Record<keyof TabRoutes, ComponentType>> = {
  NowTab,
  MoreTab: MoreTabStack,
};
