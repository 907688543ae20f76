/*
 * Gathers the debug screens in one table of routes and makes a stack of it that starts at the
 * menu. The table pairs a route's name with a function that gives its component, and stackOf
 * receives the table through a function as well. The start is given by name, so renaming
 * DebugMenuHome means changing it in the table and in the call.
 */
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

import type { Screens } from './Screens';
import { stackOf } from './stackOf';

/**
 * Apart from DebugMenuHome, which shows DebugMenuScreen, a route here has the same name as its
 * component. A new tool needs its import, an entry in this table and its name in DebugMenuRoutes.
 * The last entry is the one that sets options: it goes without the header.
 */
const routes: Screens<DebugMenuRoutes> = {
  DebugMenuHome: { getComponent: () => DebugMenuScreen },
  ComponentLibrary: { getComponent: () => ComponentLibrary },
  TypographyDemo: { getComponent: () => TypographyDemo },
  ToastMessagesDemo: { getComponent: () => ToastMessagesDemo },
  InsightsDebugger: { getComponent: () => InsightsDebugger },
  InsightCardPreviewer: { getComponent: () => InsightCardPreviewer },
  EnabledFeatureFlagsViewer: { getComponent: () => EnabledFeatureFlagsViewer },
  LabsDebugger: { getComponent: () => LabsDebugger },
  OnboardingDebugger: { getComponent: () => OnboardingDebugger },
  QueuedModalDemo: { getComponent: () => QueuedModalDemo },
  PerformanceDemo: { getComponent: () => PerformanceDemo },
  ListItemContentThumbnailDemo: { getComponent: () => ListItemContentThumbnailDemo },
  OverrideFeatureFlags: { getComponent: () => OverrideFeatureFlags },
  XaiPoweredByTideraDemo: { getComponent: () => XaiPoweredByTideraDemo, options: { headerShown: false } },
};

/** The tools of those who build the app, behind the row "Debug Menu" of the settings. */
export const DebugMenuStack = stackOf('DebugMenuHome', () => routes);
