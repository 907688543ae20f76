import {
  type NavigationAction,
  NavigationContext,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type Router,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, use } from 'react';

import { frontListeners } from './frontListeners';
import type { LoggingRoutes } from './routes';

/** What a screen asks for itself. A late answer may ask for it when the member has long moved on. */
export const IS_ABOUT_CALLER = new Set(['GO_BACK', 'POP', 'REPLACE']);

/** Where a member enters a log. Whatever leads there while one is open would pour another log into it. */
const LOGGING: readonly unknown[] = [
  'LoggingNonFood',
  'LoggingWater',
  'LoggingWithMacros',
] satisfies (keyof LoggingRoutes)[];

interface Rules {
  /** Always lies at the bottom. */
  home?: string;
  /** The screen that holds this stack and closes with its first screen. A tab never closes. */
  window?: string;
}

const rulesFor =
  ({ home, window }: Rules) =>
  <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      if (action.type === 'NAVIGATE') {
        const { payload } = action;
        const name = payload && 'name' in payload ? payload.name : undefined;
        const place = state.routes.findLastIndex((route) => route.name === name);
        if (place < 0 || !LOGGING.includes(name))
          // Goes back to a screen that is open below.
          return router.getStateForAction(state, { ...action, payload: { ...payload, pop: true } }, options);
        // The open one goes, so its question is asked, and a new one takes its place.
        const upToIt = { ...state, index: place, routes: state.routes.slice(0, place + 1) };
        return router.getStateForAction(upToIt, { ...action, type: 'REPLACE' }, options);
      }
      // The phone's way back has no source, a gesture has a target: both mean what is in front.
      if (!IS_ABOUT_CALLER.has(action.type) || !action.source || action.target)
        return router.getStateForAction(state, action, options);

      const place = state.routes.findIndex(({ key }) => key === action.source);
      const next =
        place < 0 ? null : router.getStateForAction(state, { ...action, target: state.key }, options);
      if (next) return next;
      // The caller has closed already, or it is the first screen and lies under others.
      if (!window || (place >= 0 && place < state.index)) return state;
      // The stack above does not always know yet which screens lie in here.
      if (place >= 0) Object.assign(action, { source: window });
      return null;
    },
    // A screen that opens another within its window, late and covered, closes nothing of what lies over that window.
    getStateForRouteFocus: (state) => state,
    getRehydratedState(partial, options) {
      const state = router.getRehydratedState(partial, options);
      if (home === undefined || state.routes[0]?.name === home) return state;
      const { routes } = router.getInitialState(options);
      return { ...state, index: state.index + routes.length, routes: [...routes, ...state.routes] };
    },
  });

/**
 * Makes a stack of screens. All stacks of the app are made here, so that they behave alike: a screen that goes back,
 * pops or replaces means itself, wherever it lies by then, and nothing once it has closed.
 */
export function createStack<Routes extends ParamListBase>() {
  const Stack = createNativeStackNavigator<Routes>();
  function Navigator(props: ComponentProps<typeof Stack.Navigator>) {
    const isInTab = use(NavigationContext)?.getState().type === 'tab';
    const holder = use(NavigationRouteContext)?.key;
    const rules = { home: props.initialRouteName, window: isInTab ? undefined : holder };
    return <Stack.Navigator {...props} screenListeners={frontListeners} UNSTABLE_router={rulesFor(rules)} />;
  }
  return { Navigator, Screen: Stack.Screen, Group: Stack.Group };
}
