/*
 * Shows the cards that can follow an answer, filled with made-up data, as samples for the design
 * gallery. Small helpers build whole chat messages in the shape of a finished, successful tool
 * call, so the two tool handlers have to read them just as they would a reply. HealthLogCard gets
 * its card object directly instead, once for each action.
 */
import type { ChatMessage } from '@/data/assistant/chatMessage';
import { TOOL_NAMES } from '@/data/assistant/toolNames';
import { Sample } from '@/design-system/gallery/Sample';

import { ChartToolHandler } from './ChartToolHandler';
import { HealthLogCard } from './HealthLogCard';
import { MealScoreToolHandler } from './MealScoreToolHandler';

/**
 * The text has no offset, so this is noon in the local time of the device. All the meals share it
 * and differ only in their written time.
 */
const NOON = Date.parse('2026-05-20T12:00:00');
const MACROS = { calories: 512, protein: 31, fat: 18, carbs: 54, fiber: 9 };

/**
 * The entries cover what may be absent or zero: a full set of macros, calories of 0, no score, no
 * macros, and a score that may still change. The first two also make up the short sample, so their
 * order matters.
 */
const MEALS = [
  { id: '1', name: 'Lentil stew with bread', time: '12:10 PM', glucoseScore: 9, macros: MACROS },
  { id: '2', name: 'Scrambled eggs', time: '7:30 AM', glucoseScore: 4, macros: { calories: 0, protein: 12 } },
  { id: '3', name: 'Black coffee', time: '7:30 AM', macros: { calories: 0 } },
  { id: '4', name: 'Porridge', time: '7:10 AM', glucoseScore: 2, glucoseScoreMayUpdate: true },
].map((meal) => ({ ...meal, timestamp: NOON }));

/** A reply for which one tool has looked something up. */
const reply = (type: string, output: object): ChatMessage => ({
  id: type,
  role: 'assistant',
  parts: [
    {
      type: `tool-${type.replace('tool-', '')}`,
      toolCallId: type,
      state: 'output-available',
      input: {},
      output: { success: true, ...output },
    },
  ],
});
/**
 * The part type that reply builds carries the prefix 'tool-' once, whether or not the tool name
 * already starts with it.
 */
const meals = (selectedMeals: object[]) => reply(TOOL_NAMES.NUTRITION, { data: { selectedMeals } });
/**
 * The index becomes the second digit of the hour, so the five readings run from 10:00 to 14:00.
 * Called without formatParams, it makes the sample that cannot be drawn.
 */
const glucose = (formatParams?: object) =>
  reply(TOOL_NAMES.GRANULAR_GLUCOSE, {
    data: {
      glucoseReadings: [92, 96, 131, 118, 99].map((value, index) => ({
        time: `2026-05-20T1${index}:00:00`,
        value,
      })),
    },
    chartMetadata: {
      displayName: 'Glucose',
      unit: 'mg/dL',
      primaryField: 'value',
      chartType: 'granular',
      formatParams,
    },
  });

/** What can stand under an answer of the assistant. */
export const AnswersGallery = () => (
  <>
    <Sample name="MealScoreToolHandler, two meals">
      <MealScoreToolHandler isBusy={false} message={meals(MEALS.slice(0, 2))} />
    </Sample>
    <Sample name="MealScoreToolHandler, more meals">
      <MealScoreToolHandler isBusy={false} message={meals(MEALS)} />
    </Sample>
    <Sample name="ChartToolHandler">
      <ChartToolHandler isBusy={false} message={glucose({ type: 'round' })} />
    </Sample>
    <Sample name="ChartToolHandler, a description that cannot be drawn">
      <ChartToolHandler isBusy={false} message={glucose()} />
    </Sample>
    <Sample name="HealthLogCard">
      {(['created', 'updated', 'deleted'] as const).map((action) => (
        <HealthLogCard
          card={{
            logId: action,
            action,
            logType: action === 'updated' ? 'exercise' : 'food',
            title: action === 'updated' ? 'Walk' : 'Scrambled eggs',
            timestamp: 'May 20, 7:30 AM',
            details: action === 'updated' ? '30 min · Light/Moderate' : '182 cal · 12g protein',
          }}
          key={action}
          onPress={() => {}}
        />
      ))}
    </Sample>
  </>
);
