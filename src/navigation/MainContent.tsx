/*
 * Decides what fills the app inside the navigation container. An outdated app gets the upgrade
 * screen, an unknown member gets a screen of her own, and otherwise a root stack is built from one
 * of two route tables, picked by whether start-up is in `Authorizing`. The assistant's host stands
 * beside the stack, and for members only.
 */
import { StyleSheet } from 'react-native';

import { AssistantHost } from '@/components/assistant/AssistantHost';
import { BehindAssistant } from '@/components/assistant/BehindAssistant';
import { useAppUpdateStore } from '@/data/app-update/useAppUpdateStore';
import { useIsCurrentVersionSupported } from '@/data/start-up/useIsCurrentVersionSupported';
import { useIsMemberUnknown } from '@/data/start-up/useIsMemberUnknown';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useDefaultStackScreenOptions } from '@/design-system/headers/useDefaultStackScreenOptions';
import { createStack } from '@/navigation/core/createStack';
import { AppUpgrade } from '@/screens/app-update/AppUpgrade';
import { MemberUnknown } from '@/screens/member-unknown/MemberUnknown';

import { rootRoutes, signedOutRoutes } from './rootRoutes';

const Root = createStack();

/**
 * The screens of whoever is there: a visitor or a member. Nothing of one stays open for the other. A version of the
 * app that the backend no longer takes shows neither.
 */
export function MainContent() {
  // Every hook runs before the early returns below, because React needs the same hooks in the same
  // order at each render.
  const isSignedOut = useMatchesState('Authorizing');
  const wasRefused = useAppUpdateStore((state) => state.shouldShowUpdateScreen);
  const isSupported = useIsCurrentVersionSupported();
  const isMemberUnknown = useIsMemberUnknown();
  const screenOptions = useDefaultStackScreenOptions();
  if (wasRefused || !isSupported) return <AppUpgrade />;
  if (isMemberUnknown) return <MemberUnknown />;

  // The group's key changes together with the table. React Navigation then drops the group's open
  // screens, even one whose name stands in both tables and which would otherwise stay open across
  // a sign-in or sign-out.
  const routes = isSignedOut ? signedOutRoutes : rootRoutes;
  return (
    <>
      <BehindAssistant style={styles.screens}>
        <Root.Navigator screenOptions={screenOptions}>
          <Root.Group navigationKey={isSignedOut ? 'visitor' : 'member'}>
            {Object.entries(routes).map(([name, screen]) => (
              <Root.Screen key={name} name={name} {...screen} />
            ))}
          </Root.Group>
        </Root.Navigator>
      </BehindAssistant>
      {!isSignedOut && <AssistantHost />}
    </>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
