import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { createStack } from '@/navigation/core/createStack';

import type { Screen, Screens } from './Screens';

/** A stack with the app's header over its screens. Its home, if it has one, always lies at the bottom. */
export function stackOf<Routes>(home: (keyof Routes & string) | undefined, getRoutes: () => Screens<Routes>) {
  const Stack = createStack();
  return function ScreenStack() {
    return (
      <Stack.Navigator initialRouteName={home} screenOptions={useDefaultStackScreenOptions()}>
        {Object.entries<Screen>(getRoutes()).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} {...screen} />
        ))}
      </Stack.Navigator>
    );
  };
}
