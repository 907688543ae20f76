/*
 * Connects the sign-in form to the start-up machine. The form's values go out as SUBMIT_CREDS; the
 * loading tag and the context's errors come back as props.
 */
import { useIsFocused, usePreventRemove } from '@react-navigation/native';
import { getInitialURL } from 'expo-linking';
import { useEffect } from 'react';

import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { SignInScreenView } from './_components/SignInScreenView';
import { listErrors } from './_utils/listErrors';

/**
 * Stays outside the component because the values never change; the form copies them into its state
 * once.
 */
const NOTHING_YET = { email: '', password: '' };
const HEADER = { headerTitle: () => <LogoTitle /> };

/** A link may open this page while the start-up machine still stands on another one. */
function useTakeMachineAlong() {
  const actor = StartupMachineContext.useActorRef();
  const isShown = useIsFocused();
  const isOnLogInPage = useMatchesState({ Authorizing: 'LogInPage' });
  useEffect(() => {
    // A screen that is covered, or a machine already on the log-in page, needs no event.
    if (!isShown || isOnLogInPage) return;
    let isStillSo = true;
    // The URL is null when no link started the app, and then the machine is left where it is.
    void getInitialURL().then((url) => {
      if (url && isStillSo) actor.send({ type: 'LOG_IN' });
    });
    // The URL may arrive after focus or state has changed; the flag keeps that late answer from
    // sending LOG_IN.
    return () => {
      isStillSo = false;
    };
  }, [actor, isOnLogInPage, isShown]);
}

/** Hands the credentials to the start-up machine and shows what it says. The machine also decides about going back. */
export function SignInScreen() {
  const actor = StartupMachineContext.useActorRef();
  const isLoading = StartupMachineContext.useSelector((state) => state.hasTag('loading'));
  const errors = StartupMachineContext.useSelector(({ context }) => context.errors);
  useNewScreenHeaderStyle('Sign In', HEADER);
  useTakeMachineAlong();
  // Removal is blocked for as long as the screen is mounted, so a back gesture only sends PREV.
  usePreventRemove(true, () => actor.send({ type: 'PREV' }));

  return (
    <SignInScreenView
      errors={listErrors(errors)}
      initialValues={NOTHING_YET}
      isLoading={isLoading}
      onSubmit={(values) => actor.send({ type: 'SUBMIT_CREDS', ...values })}
    />
  );
}
