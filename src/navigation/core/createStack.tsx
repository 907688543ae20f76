import type { NavigationAction, NavigationState, ParamListBase, Router } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

/** `navigate` goes back to a screen that is open below. With a home, that screen always lies at the bottom. */
const rulesFor =
  (home?: string) =>
  <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) =>
      router.getStateForAction(
        state,
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
        options,
      ),
    getRehydratedState(partial, options) {
      const state = router.getRehydratedState(partial, options);
      if (home === undefined || state.routes[0]?.name === home) return state;
      const { routes } = router.getInitialState(options);
      return { ...state, index: state.index + routes.length, routes: [...routes, ...state.routes] };
    },
  });

/** Makes a stack of screens. All stacks of the app are made here, so that they behave alike. */
export function createStack<Routes extends ParamListBase>() {
  const Stack = createNativeStackNavigator<Routes>();
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator {...props} UNSTABLE_router={rulesFor(props.initialRouteName)} />
  );
  return { Navigator, Screen: Stack.Screen, Group: Stack.Group };
}
