import { View } from 'react-native';

import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useMe } from '@/data/user/useMe';
import { Title1 } from '@/design-system/typography/Title1';
import { PlainSignIn } from '@/screens/auth/PlainSignIn';

/** Shows who is signed in. */
export function PlainRoot() {
  const isSignedOut = useMatchesState('Authorizing');
  const { me } = useMe();
  if (isSignedOut) return <PlainSignIn />;
  return <View>{me && <Title1>{`Hello ${me.firstName}`}</Title1>}</View>;
}
