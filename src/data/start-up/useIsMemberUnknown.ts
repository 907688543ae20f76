import { useSelector } from '@xstate/react';
import { matchesState } from 'xstate';

import { useMe } from '@/data/user/useMe';

import { useOnboardingMachine } from './useOnboardingMachine';

/** Whether a member has just signed in, and the backend refuses for a while to say who they are. */
export function useIsMemberUnknown(): boolean {
  const { isFetched, me } = useMe();
  const isLate = useSelector(
    useOnboardingMachine(),
    (snapshot) => !!snapshot && matchesState({ Loading: 'Late' }, snapshot.value),
  );
  return isLate && isFetched && !me;
}
