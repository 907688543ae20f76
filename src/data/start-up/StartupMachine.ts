/*
 * Leads a person from the welcome and sign-in pages through onboarding to the app, and back to the
 * start on sign-out from any state. A sign-in that succeeds and a session that is found both enter
 * Onboarding, whose child machine decides when it is over; a member with nothing left to do passes
 * straight through to Complete. Editing the demographics later runs another child under the same
 * id, so screens can address either one alike.
 */
import { assertEvent, assign, fromPromise, setup } from 'xstate';

import { DemographicsMachine } from './DemographicsMachine';
import { doLogin } from './doLogin';
import { OnboardMachine } from './OnboardMachine';

interface Credentials {
  /** As typed. */
  email: string;
  password: string;
}

/**
 * The credentials travel in the event only; the context never holds them.
 */
type Events =
  | ({ type: 'SUBMIT_CREDS' } & Credentials)
  | { type: 'LOG_IN' | 'PREV' | 'USER_LOG_OUT' | 'SESSION_FOUND' | 'EDIT_DEMOGRAPHICS' };

/** Decides which part of the app a person sees. */
export const StartupMachine = setup({
  types: {
    context: {} as { /** What the last sign-in failed with. */ errors?: unknown },
    events: {} as Events,
    children: {} as { OnboardMachine: 'OnboardMachine' | 'DemographicsMachine' },
    tags: '' as 'loading',
  },
  actors: {
    OnboardMachine,
    DemographicsMachine,
    doLogin: fromPromise<unknown, Credentials>(({ input }) => doLogin(input.email, input.password)),
  },
  actions: { clearErrors: assign({ errors: undefined }) },
}).createMachine({
  id: 'StartupMachine',
  context: {},
  initial: 'Authorizing',
  on: { USER_LOG_OUT: { target: '.Authorizing', actions: 'clearErrors' } },
  states: {
    Authorizing: {
      initial: 'Welcome',
      on: { SESSION_FOUND: 'Onboarding' },
      states: {
        Welcome: { id: 'Welcome', on: { LOG_IN: 'LogInPage' } },
        LogInPage: {
          initial: 'Ready',
          states: {
            Ready: {
              on: {
                SUBMIT_CREDS: { target: 'SigningIn', actions: 'clearErrors' },
                PREV: { target: '#Welcome', actions: 'clearErrors' },
              },
            },
            SigningIn: {
              tags: 'loading',
              invoke: {
                src: 'doLogin',
                // SigningIn is entered by SUBMIT_CREDS alone, so the event at hand carries the
                // credentials. The assertion narrows its type and throws on any other event.
                input({ event }) {
                  assertEvent(event, 'SUBMIT_CREDS');
                  return event;
                },
                onDone: '#Onboarding',
                onError: { target: 'Ready', actions: assign({ errors: ({ event }) => event.error }) },
              },
            },
          },
        },
      },
    },
    Onboarding: {
      id: 'Onboarding',
      invoke: { id: 'OnboardMachine', src: 'OnboardMachine', input: {}, onDone: 'Complete' },
    },
    Complete: { on: { EDIT_DEMOGRAPHICS: 'EditingDemographics' } },
    EditingDemographics: {
      invoke: { id: 'OnboardMachine', src: 'DemographicsMachine', onDone: 'Complete' },
    },
  },
});
