import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { createStack } from '@/navigation/core/createStack';

import type { RouteList } from './RouteList';

/** A stack with the app's header over a list of screens. Its home, if it has one, always lies at the bottom. */
export function stackOf<Routes>(
  home: (keyof Routes & string) | undefined,
  getRoutes: () => RouteList<Routes>,
) {
  const Stack = createStack();
  return function ScreenStack() {
    return (
      <Stack.Navigator initialRouteName={home} screenOptions={useDefaultStackScreenOptions()}>
        {getRoutes().map((route) => (
          <Stack.Screen key={route.name} {...route} />
        ))}
      </Stack.Navigator>
    );
  };
}
