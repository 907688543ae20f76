import { usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';

import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { logger } from '@/lib/instrumentation/logger';
import { navigationRef } from '@/navigation/core/navigationRef';
import type { AuthRoutes } from '@/navigation/core/routes';

import { authRoutes } from './authRoutes';
import { stackOf } from './stackOf';

const AuthStack = stackOf('Welcome', () => authRoutes);

/** Asks the root for it, because the sign-in screen lets nobody else take it away. */
function open(screen: keyof AuthRoutes & ('Welcome' | 'SignIn')) {
  if (navigationRef.isReady()) navigationRef.navigate('Auth', { screen });
  else logger.error('[AuthStackNavigator] The navigation is not ready', { screen });
}

/** Shows the visitor's screens. The start-up machine says which of them, the pages to learn more aside. */
export function AuthStackNavigator() {
  const actor = StartupMachineContext.useActorRef();

  useEffect(() => {
    const isOnLogInPage = () => actor.getSnapshot().matches({ Authorizing: 'LogInPage' });
    const { unsubscribe } = actor.subscribe((state) => {
      if (state.matches({ Authorizing: 'Welcome' })) open('Welcome');
      if (isOnLogInPage()) open('SignIn');
    });
    // The app may have been left on the sign-in page.
    const stopWaiting = navigationRef.addListener('ready', () => isOnLogInPage() && open('SignIn'));
    return () => {
      unsubscribe();
      stopWaiting();
    };
  }, [actor]);

  usePreventRemove(true, ({ data }) => {
    logger.info('[AuthStackNavigator] Going back is left to the start-up', { action: data.action.type });
    actor.send({ type: 'PREV' });
  });

  return <AuthStack />;
}
