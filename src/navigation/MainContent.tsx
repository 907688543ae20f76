import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { createStack } from '@/navigation/core/createStack';

import { rootRoutes, signedOutRoutes } from './rootRoutes';

const Root = createStack();

/** The screens of whoever is there: a visitor or a member. Nothing of one stays open for the other. */
export function MainContent() {
  const isSignedOut = useMatchesState('Authorizing');
  const routes = isSignedOut ? signedOutRoutes : rootRoutes;
  return (
    <Root.Navigator screenOptions={useDefaultStackScreenOptions()}>
      <Root.Group navigationKey={isSignedOut ? 'visitor' : 'member'}>
        {routes.map((route) => (
          <Root.Screen key={route.name} {...route} />
        ))}
      </Root.Group>
    </Root.Navigator>
  );
}
