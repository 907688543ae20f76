/*
 * Checks that a damaged tool result does not take the rest of its message down with it. For each
 * tool, a well-formed output is varied one field at a time, and each variant is drawn through
 * `Message` next to a second, intact tool part. The card of that second part has to be on the
 * screen every time.
 */
import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';

import type { ChatMessagePart } from '@/data/assistant/chatMessage';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';

import { Message } from './Message';

// It comes as a module that only the app's bundler reads.
jest.mock('./Markdown', () => ({ Markdown: () => null }));

const READINGS = [
  { time: '2026-05-20T08:05:00', glucose: 95 },
  { time: '2026-05-20T11:30:00', glucose: 121 },
];
/**
 * One well-formed output per tool, keyed by the tool's name, which also becomes the name of its
 * test. A new entry here is enough to cover another tool.
 */
const OUTPUTS = {
  getGranularGlucoseData: {
    title: 'Glucose',
    data: { glucoseReadings: READINGS },
    chartMetadata: {
      displayName: 'Glucose',
      unit: 'mg/dL',
      primaryField: 'glucose',
      chartType: 'granular',
      formatParams: { type: 'round', suffix: ' mg/dL' },
      range: { min: 60, max: 180 },
    },
  },
  getNutritionData: {
    data: {
      selectedMeals: [
        {
          id: '1',
          name: 'Eggs',
          time: '8:05 AM',
          timestamp: 1779278700000,
          glucoseScore: 7,
          glucoseScoreMayUpdate: true,
          macros: { calories: 182 },
        },
      ],
    },
  },
  getProgramData: { data: { programData: [{ date: '2026-05-20' }] } },
  createFoodLog: {
    title: 'Eggs',
    data: { logId: '1', title: 'Eggs', timestamp: 1779278700000, totalMacros: { calories: 182 } },
  },
  searchRecipeContent: {
    data: [
      {
        id: 1,
        title: 'Eggs',
        description: 'Boiled',
        url: 'https://a.b',
        slug: 'eggs',
        categories: 'Food',
        heroImage: 'a',
      },
    ],
  },
  redirectToDayReview: {
    type: 'redirect_button',
    action: 'navigate_to_day_review',
    buttonText: 'Open',
    data: { date: '2026-05-20' },
  },
};

const ODD = [null, 7, 1e20, ['odd'], { odd: true }, 'long '.repeat(1000)];

/** The value with each of its fields replaced by something odd, one after the other. */
function* withOddFields(value: unknown): Generator<unknown> {
  // The value itself is replaced first, then each field in turn, at every depth. A plain value
  // gives 6 variants, one for each entry of `ODD`; the output of `getProgramData` gives 30, as its
  // date, the object around it, the list, `data` and the whole each add 6.
  yield* ODD;
  if (typeof value !== 'object' || value === null) return;
  for (const [key, field] of Object.entries(value))
    for (const odd of withOddFields(field))
      yield Array.isArray(value) ? value.with(Number(key), odd) : { ...value, [key]: odd };
}

const toolPart = (tool: string, output: unknown): ChatMessagePart => ({
  type: `tool-${tool}`,
  toolCallId: tool,
  state: 'output-available',
  input: {},
  output,
});

test.each(Object.entries(OUTPUTS))(
  'an odd field in the result of %s leaves the other cards',
  (tool, output) => {
    const none = new Set<string>();
    for (const odd of withOddFields(output)) {
      // Objects get `success: true` unless the variant has its own. `null` also counts as an
      // object here and spreads to nothing, leaving just the flag; numbers and strings go in as
      // they are.
      const parts = [
        toolPart(tool, typeof odd === 'object' ? { success: true, ...odd } : odd),
        toolPart('createExerciseLog', { success: true, title: 'A walk', data: { logId: '2' } }),
      ];
      render(
        <NavigationContainer>
          <FlagsContext value={flagFallbacks}>
            <Message
              expandedResponses={none}
              interactedResponses={none}
              isBusy={false}
              message={{ id: '1', role: 'assistant', parts }}
              modifiedLogs=""
              onClose={() => {}}
              onToggleResponse={() => {}}
            />
          </FlagsContext>
        </NavigationContainer>,
      );
      // Were the error to reach the boundary in `Message`, its `null` fallback would leave nothing
      // to find.
      expect(screen.getByText('A walk')).toBeOnTheScreen();
      // All variants run within one test, so each tree has to go before the next is drawn.
      screen.unmount();
    }
  },
);
