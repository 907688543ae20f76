/*
 * Sets up a two-screen stack of its own: a home screen without a header, and details that open
 * over it. The params with which the parent route `JoinChallenge` was opened are read here and
 * handed to the home screen as its initial params, since a nested screen does not receive its
 * parent's params by itself.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { createStack } from '@/navigation/core/createStack';
import type { JoinChallengeRoutes, RootRoutes } from '@/navigation/core/routes';
import { ChallengeDetailsScreen } from '@/screens/challenge-details/ChallengeDetailsScreen';
import { JoinChallengeScreen } from '@/screens/join-challenge/JoinChallengeScreen';

const Stack = createStack<JoinChallengeRoutes>();

/** The challenges on offer. Details open over them, so that the member comes back to the list. */
export const JoinChallengeNavigator = () => (
  <Stack.Navigator initialRouteName="JoinChallengeHome" screenOptions={useDefaultStackScreenOptions()}>
    <Stack.Screen
      getComponent={() => JoinChallengeScreen}
      initialParams={useRoute<RouteProp<RootRoutes, 'JoinChallenge'>>().params}
      name="JoinChallengeHome"
      options={{ headerShown: false }}
    />
    <Stack.Screen getComponent={() => ChallengeDetailsScreen} name="ChallengeDetails" />
  </Stack.Navigator>
);
