/*
 * Runs the questions on sex, height and weight as steps, forwards with NEXT and back with BACK.
 * Answers gather in the context: UPDATE_DEMOGRAPHICS merges them in whichever step is open, and
 * NEXT from Sex can bring one too. Both ways out pass through the inner Done to Complete, but only
 * NEXT from Weight runs `rememberEnd`.
 */
import { assign, setup } from 'xstate';

import type { UserDemographics } from '@/data/user/getDemographicsQuery';

import type { OnboardEvent } from './OnboardMachine';
import { rememberEndOfSteps } from './rememberEndOfSteps';

export const DEMOGRAPHICS_MACHINE_ID = 'Demographics';

/** Leads a member through their answers once more. A way back from the first ends it too, but answers nothing. */
export const DemographicsMachine = setup({
  types: { context: {} as { demographics: Partial<UserDemographics> }, events: {} as OnboardEvent },
  guards: {
    // An answer already in the context lets a bare NEXT through. With none there or in the event,
    // the guard fails and the step stays open.
    selectedSex: ({ context, event }) =>
      Boolean(context.demographics.sex ?? (event.type === 'NEXT' && event.sex)),
  },
  actions: {
    rememberEnd: rememberEndOfSteps,
    updateDemographics: assign(({ context, event }) => {
      // The event's type is no answer and is taken off before the merge. New answers replace old
      // ones of the same name, and the rest stay.
      const { type: _, ...news } = event;
      return { demographics: { ...context.demographics, ...news } };
    }),
  },
}).createMachine({
  id: DEMOGRAPHICS_MACHINE_ID,
  description: 'Allow user to edit their demographic information',
  context: { demographics: {} },
  initial: 'Demographics',
  on: { UPDATE_DEMOGRAPHICS: { actions: 'updateDemographics' } },
  states: {
    Demographics: {
      initial: 'Sex',
      onDone: 'Complete',
      states: {
        Sex: {
          on: {
            NEXT: { guard: 'selectedSex', target: 'Height', actions: 'updateDemographics' },
            BACK: 'Done',
          },
        },
        Height: { on: { NEXT: 'Weight', BACK: 'Sex' } },
        Weight: { on: { NEXT: { target: 'Done', actions: 'rememberEnd' }, BACK: 'Height' } },
        Done: { type: 'final' },
      },
    },
    Complete: { type: 'final' },
  },
});
