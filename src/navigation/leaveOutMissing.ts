import type { NavigationState, PartialState } from '@react-navigation/native';

import { authRoutes } from './authRoutes';
import { libraryRoutes } from './libraryRoutes';
import { programFlowRoutes } from './programFlowRoutes';
import { getMoreScreens, getTodayScreens } from './screenLists';
import { settingsRoutes } from './settingsRoutes';
import { tabStacks } from './tabs';
import { trendsRoutes } from './trendsRoutes';

type State = PartialState<NavigationState>;
type Names = readonly { name: string }[];

/** The screens of the navigators that links lead into. */
const screensIn: Readonly<Record<string, () => Names>> = {
  Auth: () => authRoutes,
  MainTabs: () => Object.keys(tabStacks).map((name) => ({ name })),
  NowTab: getTodayScreens,
  TrendsTab: () => trendsRoutes,
  MoreTab: getMoreScreens,
  LibraryTab: () => libraryRoutes,
  Settings: () => settingsRoutes,
  ProgramFlowModal: () => programFlowRoutes,
};

/** A link to a screen that is not there leads to the last one on its way that is. */
export function leaveOutMissing(state: State | undefined, screens: Names = []): State | undefined {
  const routes = state?.routes
    .filter((route) => screens.some(({ name }) => name === route.name))
    .map(({ state: inner, ...route }) => ({
      ...route,
      state: leaveOutMissing(inner, screensIn[route.name]?.()),
    }));
  return routes?.length ? { index: routes.length - 1, routes } : undefined;
}
