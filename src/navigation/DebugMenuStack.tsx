import type { DebugMenuRoutes } from '@/navigation/core/routes';
import { ComponentLibrary } from '@/screens/debug-menu/ComponentLibrary';
import { DebugMenuScreen } from '@/screens/debug-menu/DebugMenuScreen';
import { EnabledFeatureFlagsViewer } from '@/screens/debug-menu/EnabledFeatureFlagsViewer';
import { InsightCardPreviewer } from '@/screens/debug-menu/InsightCardPreviewer';
import { InsightsDebugger } from '@/screens/debug-menu/InsightsDebugger';
import { LabsDebugger } from '@/screens/debug-menu/LabsDebugger';
import { ListItemContentThumbnailDemo } from '@/screens/debug-menu/ListItemContentThumbnailDemo';
import { OnboardingDebugger } from '@/screens/debug-menu/OnboardingDebugger';
import { OverrideFeatureFlags } from '@/screens/debug-menu/OverrideFeatureFlags';
import { PerformanceDemo } from '@/screens/debug-menu/PerformanceDemo';
import { QueuedModalDemo } from '@/screens/debug-menu/QueuedModalDemo';
import { ToastMessagesDemo } from '@/screens/debug-menu/ToastMessagesDemo';
import { TypographyDemo } from '@/screens/debug-menu/TypographyDemo';
import { XaiPoweredByTideraDemo } from '@/screens/debug-menu/XaiPoweredByTideraDemo';

import type { RouteList } from './RouteList';
import { stackOf } from './stackOf';

const routes: RouteList<DebugMenuRoutes> = [
  { name: 'DebugMenuHome', getComponent: () => DebugMenuScreen },
  { name: 'ComponentLibrary', getComponent: () => ComponentLibrary },
  { name: 'TypographyDemo', getComponent: () => TypographyDemo },
  { name: 'ToastMessagesDemo', getComponent: () => ToastMessagesDemo },
  { name: 'InsightsDebugger', getComponent: () => InsightsDebugger },
  { name: 'InsightCardPreviewer', getComponent: () => InsightCardPreviewer },
  { name: 'EnabledFeatureFlagsViewer', getComponent: () => EnabledFeatureFlagsViewer },
  { name: 'LabsDebugger', getComponent: () => LabsDebugger },
  { name: 'OnboardingDebugger', getComponent: () => OnboardingDebugger },
  { name: 'QueuedModalDemo', getComponent: () => QueuedModalDemo },
  { name: 'PerformanceDemo', getComponent: () => PerformanceDemo },
  { name: 'ListItemContentThumbnailDemo', getComponent: () => ListItemContentThumbnailDemo },
  { name: 'OverrideFeatureFlags', getComponent: () => OverrideFeatureFlags },
  {
    name: 'XaiPoweredByTideraDemo',
    getComponent: () => XaiPoweredByTideraDemo,
    options: { headerShown: false },
  },
];

/** The tools of those who build the app, behind the row "Debug Menu" of the settings. */
export const DebugMenuStack = stackOf('DebugMenuHome', () => routes);
