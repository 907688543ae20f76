/*
 * A root without any navigation: the sign-in screen while start-up is in `Authorizing`, and
 * otherwise a greeting with a button to sign out. The greeting is left out as long as `me` is
 * empty.
 */
import { hideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';

import { useAutoSignOut } from '@/data/session/useAutoSignOut';
import { useSignOut } from '@/data/session/useSignOut';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useMe } from '@/data/user/useMe';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { Title1 } from '@/design-system/typography/Title1';
import { PlainSignIn } from '@/screens/auth/PlainSignIn';

/** Shows who is signed in. */
export function PlainRoot() {
  const isSignedOut = useMatchesState('Authorizing');
  const signOut = useSignOut();
  const { me } = useMe();
  // Stands above the early return, so it runs for a visitor as well.
  useAutoSignOut();
  // `void` drops the promise, because React would take a returned value for the effect's clean-up.
  useEffect(() => void hideAsync(), []);

  if (isSignedOut) return <PlainSignIn />;
  return (
    <TideraContentView edges={['top']}>
      {me && <Title1>{`Hello ${me.firstName}`}</Title1>}
      <TideraButton buttonId="plainRoot.signOut" onPress={signOut} title="Sign out" />
    </TideraContentView>
  );
}
