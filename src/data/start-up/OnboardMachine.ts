/*
 * Decides which onboarding step a member sees next. Loading runs `onboardingStateLoader` and waits
 * for DONE, which leads to the first step that the flags in the context still ask for. From there
 * `after` and `before` work out the ways on and back from the order of STEPS, with guards that
 * read those flags. Complete is reached from AllSet, by a FINISHED_ONBOARDING that says so, or by
 * SETUP_TASKS_FOUND.
 */
import { assign, raise, setup } from 'xstate';

import type { UserDemographics } from '@/data/user/getDemographicsQuery';
import { keepUserValue } from '@/data/user/keptUserValues';
import { AppStorage } from '@/lib/storage/AppStorage';

import {
  HABIT_SETUP_SKIPPED_KEY,
  type OnboardingFlags,
  PUSH_NOTIFICATIONS_SKIPPED_KEY,
} from './OnboardingFlags';
import { onboardingStateLoader } from './onboardingStateLoader';
import { rememberEndOfSteps } from './rememberEndOfSteps';

interface Context extends OnboardingFlags {
  /** Shows every step, whatever the member has done. */
  debugOnboarding?: boolean;
  /**
   * Kept in the context so that a member who goes back to Sex can go on again without a new
   * answer.
   */
  demographics: Partial<UserDemographics>;
}

/** What the steps tell the machine that leads through them. */
export type OnboardEvent =
  | ({ type: 'FINISHED_ONBOARDING' } & Partial<OnboardingFlags>)
  | ({ type: 'UPDATE_DEMOGRAPHICS' } & Partial<UserDemographics>)
  | { type: 'NEXT'; sex?: string }
  | { type: 'BACK' | 'SKIP' | 'DONE' | 'SETUP_TASKS_FOUND' };

/** The steps in their order, each with whether the member still needs it and where a way back enters it. */
const STEPS: { name: string; end?: string; isNeeded: (flags: OnboardingFlags) => boolean }[] = [
  { name: 'Intro', isNeeded: (flags) => flags.needsIntro },
  { name: 'Demographics', end: 'Weight', isNeeded: () => true },
  {
    name: 'Habits',
    end: 'Selection',
    // Either flag drops the step, in both directions: after a skip, BACK from HealthkitConnection
    // passes over Habits and lands on the weight question.
    isNeeded: (flags) => !flags.hasHabitsSetUp && !flags.habitSetupSkipped,
  },
  { name: 'HealthkitConnection', isNeeded: (flags) => !flags.healthPermissionsSeen },
  {
    name: 'PushNotifications',
    isNeeded: (flags) => !flags.hasPushNotificationsSetUp && !flags.pushNotificationsSkipped,
  },
  { name: 'TideraHealthDisclaimer', isNeeded: (flags) => !flags.hasSeenDisclaimer },
  { name: 'AllSet', isNeeded: () => true },
];

/** Short breaks of the backend pass unseen. */
const PATIENCE_MS = 8000;

/**
 * Gives -1 for a name that is not in STEPS. `after('Loading')` relies on this: -1 + 1 makes the
 * slice start at 0, so every step is a candidate.
 */
const indexOf = (step: string) => STEPS.findIndex(({ name }) => name === step);
/**
 * Makes one guarded transition per step. The machine takes the first whose guard passes, so the
 * order of the array decides. For Habits, `before` offers #Demographics.Weight and then #Intro; as
 * Demographics is always needed, BACK lands on Weight. The targets are ids, so each state must
 * carry its name from STEPS as its id.
 */
const ways = (steps: typeof STEPS, enter: (step: (typeof STEPS)[number]) => string) =>
  steps.map((step) => ({
    // Runs when the event arrives, not when the machine is built, so flags taken in the meantime
    // count.
    guard: ({ context }: { context: Context }) => step.isNeeded(context),
    target: enter(step),
  }));

/** The first later step that is still needed. */
const after = (step: string) => ways(STEPS.slice(indexOf(step) + 1), ({ name }) => `#${name}`);
/** The last earlier step that is still needed; without one there is no way back. */
const before = (step: string) =>
  ways(STEPS.slice(0, indexOf(step)).reverse(), ({ name, end }) => (end ? `#${name}.${end}` : `#${name}`));

/** Leads a new member through the steps that they have not done yet. */
export const OnboardMachine = setup({
  types: {
    context: {} as Context,
    events: {} as OnboardEvent,
    input: {} as { debugOnboarding?: boolean },
  },
  actors: { onboardingStateLoader },
  guards: {
    // Only an explicit true completes, and it does so without `rememberEnd`. Without it, the
    // root's second entry just takes the flags and the member stays in the current step.
    hasFinished: ({ event }) => event.type === 'FINISHED_ONBOARDING' && event.finishedOnboarding === true,
    // HealthkitConnection tries this before the root gets the event. If it holds, the step takes
    // the flags and goes on, even when the event also says that onboarding is finished. If not,
    // the event falls through to the root.
    hasSeenHealth: ({ event }) =>
      event.type === 'FINISHED_ONBOARDING' && event.healthPermissionsSeen === true,
    // Works like `hasSeenHealth`, for the push step: being set up or having been skipped both
    // count as an answer.
    hasAnsweredPush: ({ event }) =>
      event.type === 'FINISHED_ONBOARDING' &&
      (event.hasPushNotificationsSetUp === true || event.pushNotificationsSkipped === true),
    knowsSex: ({ context, event }) =>
      Boolean(context.demographics.sex ?? (event.type === 'NEXT' && event.sex)),
  },
  actions: {
    takeFlags: assign(({ event }) => {
      // Only flags that the event carries are replaced; the others keep their values. Where `goOn`
      // follows, the raised NEXT is handled after this change, so its guards already see the new
      // flags.
      const { type, ...flags } = event;
      return type === 'FINISHED_ONBOARDING' ? flags : {};
    }),
    takeDemographics: assign(({ context, event }) => {
      // Serves UPDATE_DEMOGRAPHICS as well as the NEXT that brings the sex. The type is taken off
      // so that it does not end up among the answers.
      const { type: _, ...news } = event;
      return { demographics: { ...context.demographics, ...news } };
    }),
    goOn: raise({ type: 'NEXT' }),
    // Keeps the value for the user but leaves `needsIntro` in the context as it is, so BACK from
    // Demographics can still lead to Intro.
    rememberIntro: () => keepUserValue('user_completed_onboarding_intro', { value: true }),
    rememberEnd: rememberEndOfSteps,
    skipHabits: assign(() => {
      // Stored and also returned for the context, because the guards of the steps read only the
      // context.
      AppStorage.setBool(HABIT_SETUP_SKIPPED_KEY, true);
      return { habitSetupSkipped: true };
    }),
    skipPush: assign(() => {
      // SKIP has no target in the push step: this sets the flag, and the NEXT raised by `goOn`
      // then leaves the step.
      AppStorage.setBool(PUSH_NOTIFICATIONS_SKIPPED_KEY, true);
      return { pushNotificationsSkipped: true };
    }),
  },
}).createMachine({
  id: 'OnboardMachine',
  // The flags start as those of a member who has done nothing, so a flag that nobody reports keeps
  // its step in. With these values DONE leads to Intro; with `needsIntro` false it leads to
  // Demographics.
  context: ({ input }) => ({
    debugOnboarding: input.debugOnboarding,
    needsIntro: true,
    finishedOnboarding: false,
    healthPermissionsSeen: false,
    hasPushNotificationsSetUp: false,
    pushNotificationsSkipped: false,
    habitSetupSkipped: false,
    hasHabitsSetUp: false,
    hasSeenDisclaimer: false,
    demographics: {},
  }),
  initial: 'Loading',
  on: {
    FINISHED_ONBOARDING: [{ guard: 'hasFinished', target: '.Complete' }, { actions: 'takeFlags' }],
    UPDATE_DEMOGRAPHICS: { actions: 'takeDemographics' },
    SETUP_TASKS_FOUND: { target: '.Complete', actions: 'rememberEnd' },
  },
  states: {
    Loading: {
      invoke: {
        src: 'onboardingStateLoader',
        // The guards do not look at `debugOnboarding`; it takes effect only through the loader.
        // After 8000 ms Asking turns into Late, which is still inside Loading, so the loader keeps
        // running and a late DONE is still followed.
        input: ({ context: { debugOnboarding } }) => ({ debugOnboarding }),
      },
      on: { DONE: after('Loading') },
      initial: 'Asking',
      states: { Asking: { after: { [PATIENCE_MS]: 'Late' } }, Late: {} },
    },
    Intro: {
      id: 'Intro',
      initial: 'Welcome',
      states: { Welcome: {} },
      on: { NEXT: after('Intro').map((way) => ({ ...way, actions: 'rememberIntro' })) },
    },
    Demographics: {
      id: 'Demographics',
      initial: 'Intro',
      states: {
        Intro: { on: { NEXT: 'Sex', BACK: before('Demographics') } },
        Sex: {
          on: { NEXT: { guard: 'knowsSex', target: 'Height', actions: 'takeDemographics' }, BACK: 'Intro' },
        },
        Height: { on: { NEXT: 'Weight', BACK: 'Sex' } },
        Weight: { on: { NEXT: after('Demographics'), BACK: 'Height' } },
      },
    },
    Habits: {
      id: 'Habits',
      initial: 'Intro',
      states: {
        Intro: {
          on: {
            NEXT: 'Selection',
            BACK: before('Habits'),
            SKIP: after('Habits').map((way) => ({ ...way, actions: 'skipHabits' })),
          },
        },
        Selection: { on: { NEXT: after('Habits'), BACK: 'Intro' } },
      },
    },
    HealthkitConnection: {
      id: 'HealthkitConnection',
      on: {
        FINISHED_ONBOARDING: { guard: 'hasSeenHealth', actions: ['takeFlags', 'goOn'] },
        NEXT: after('HealthkitConnection'),
        BACK: before('HealthkitConnection'),
      },
    },
    PushNotifications: {
      id: 'PushNotifications',
      on: {
        FINISHED_ONBOARDING: { guard: 'hasAnsweredPush', actions: ['takeFlags', 'goOn'] },
        SKIP: { actions: ['skipPush', 'goOn'] },
        NEXT: after('PushNotifications'),
        BACK: before('PushNotifications'),
      },
    },
    TideraHealthDisclaimer: {
      id: 'TideraHealthDisclaimer',
      on: { NEXT: after('TideraHealthDisclaimer'), BACK: before('TideraHealthDisclaimer') },
    },
    AllSet: {
      id: 'AllSet',
      on: { NEXT: { target: 'Complete', actions: 'rememberEnd' }, BACK: before('AllSet') },
    },
    Complete: { type: 'final' },
  },
});
