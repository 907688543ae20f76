/*
 * Runs whole replies through the parser and checks what comes out beside them: charts or the
 * reason for none, meals, log cards and outdated meals. Small helpers build a reply with a single
 * tool part, so that each test states only the tool's output. The last tests take the chart texts
 * by themselves, both the caption and the written values.
 */
import { formatChartValue, timeseriesChartSubtitle } from './chartTexts';
import type { ChatMessage } from './chatMessage';
import { getModifiedLogIds } from './getModifiedLogIds';
import { parseToolDataFromMessage } from './parseToolDataFromMessage';

const metadata = {
  displayName: 'Glucose',
  unit: 'mg/dL',
  primaryField: 'glucose',
  chartType: 'granular',
  formatParams: { type: 'round' },
};
/**
 * The second value is a text on purpose: it has to count as a number, or the first case would have
 * one valid point and no chart.
 */
const readings = [
  { time: 'T08:05:00', glucose: 95 },
  { time: 'T11:30:00', glucose: '121' },
];

/** A reply whose one tool has given this. */
const reply = (tool: string, output: object): ChatMessage => ({
  id: '1',
  role: 'assistant',
  parts: [{ type: `tool-${tool}`, toolCallId: '1', state: 'output-available', input: {}, output }],
});
/**
 * `success: true` is needed, as the parser passes over a tool without it and the result would be
 * empty for the wrong reason.
 */
const glucose = (output: object) =>
  parseToolDataFromMessage(reply('getGranularGlucoseData', { success: true, ...output }));

// The last column is the expected reason; undefined means that a chart is drawn. Apart from the
// first, each row breaks one thing and so reaches another check of the parser.
test.each([
  ['two readings, one of them a text', readings, metadata, undefined],
  ['readings without a description', readings, undefined, 'chart_metadata_missing'],
  ['an unknown format', readings, { ...metadata, formatParams: { type: 'roman' } }, 'chart_metadata_invalid'],
  ['another field', readings, { ...metadata, primaryField: 'value' }, 'primary_field_missing'],
  ['one reading', readings.slice(1), metadata, 'primary_field_has_insufficient_values'],
  ['a description alone', [], metadata, 'chart_data_missing'],
])('a chart from %s', (_, glucoseReadings, chartMetadata, reason) => {
  // The key is left out altogether when there is no description, because the parser asks whether
  // it exists and not only what it holds.
  const output = { data: { glucoseReadings }, ...(chartMetadata && { chartMetadata }) };
  const { chartConfigs, chartDiagnostics } = glucose(output);
  expect(chartConfigs).toHaveLength(reason ? 0 : 1);
  expect(chartDiagnostics.map((diagnostic) => diagnostic.reason)).toEqual(reason ? [reason] : []);
});

test('a tool that promises no chart leaves no trace of one', () => {
  const { chartConfigs, chartDiagnostics } = glucose({
    data: { glucoseReadings: readings },
    chartMetadata: null,
  });
  // The two readings would do for a chart. The null alone silences both the chart and the
  // diagnostic.
  expect([...chartConfigs, ...chartDiagnostics]).toEqual([]);
});

test('a meal that is listed on two days shows once, and chosen meals go before all others', () => {
  const meal = (id: string) => ({ id, name: id, time: '8:05 AM' });
  const nutritionData = [
    { foodLogSummaries: [meal('a'), meal('b')] },
    { foodLogSummaries: [meal('b'), meal('c')] },
  ];
  const idsOf = (data: object) =>
    parseToolDataFromMessage(reply('getNutritionData', { success: true, data })).mealScoreConfigs.map(
      ({ id }) => id,
    );
  // An empty selection counts as none, so the meals of both days come, with 'b' at its first
  // place.
  expect(idsOf({ nutritionData, selectedMeals: [] })).toEqual(['a', 'b', 'c']);
  expect(idsOf({ nutritionData, selectedMeals: [meal('c')] })).toEqual(['c']);
});

test('a meal is out of date up to its last change, and not in what is told of it later', () => {
  const change = (logId: string) => reply('updateFoodLog', { success: true, data: { logId } });
  // Its 'c' must turn up in no list below, since a deletion that failed changed nothing.
  const failed = reply('deleteFoodLog', { success: false, data: { logId: 'c' } });
  const list = reply('getNutritionData', { success: true });
  // The second list stands after the change of 'a' and before that of 'b', so only 'b' outdates
  // it. The message with a change counts that change itself, and nothing follows the last two.
  expect(getModifiedLogIds([list, change('a'), list, change('b'), failed, list])).toEqual([
    ['a', 'b'],
    ['a', 'b'],
    ['b'],
    ['b'],
    [],
    [],
  ]);
});

test('a failed log shows no card, and a written one what was in it', () => {
  const totalMacros = { calories: 305.6, protein: 21, carbs: 28, fat: 12 };
  const output = { title: 'Eggs', data: { logId: 'log-1', totalMacros } };
  // Without `success` the output counts as failed, though it holds a title and an id.
  expect(parseToolDataFromMessage(reply('createFoodLog', output)).healthLogCards).toEqual([]);
  const [card] = parseToolDataFromMessage(
    reply('createFoodLog', { success: true, ...output }),
  ).healthLogCards;
  // The 305.6 calories are rounded to 306.
  expect(card).toMatchObject({ action: 'created', details: '306 cal · 21g protein · 28g carbs · 12g fat' });
});

test('the caption of a chart tells its hours as they are written', () => {
  // The description goes through the parser first, so the caption is made from what it has read
  // and not from the raw object.
  const { chartConfigs } = glucose({ data: { glucoseReadings: readings }, chartMetadata: metadata });
  const [chart] = chartConfigs;
  // The times carry neither date nor zone, so 'T08:05:00' has to read 8:05 AM wherever the test
  // runs.
  expect(timeseriesChartSubtitle('Glucose Readings', readings, chart?.chartMetadata)).toBe(
    'Glucose from 8:05 AM to 11:30 AM',
  );
});

// In the first row 90 is divided by 60 and written with one decimal, giving 1.5h. A value that is
// no number gives an empty text.
test.each([
  [90, { type: 'hours', divisor: 60, decimals: 1, suffix: 'h' }, '1.5h'],
  [2.25, { type: 'decimal', decimals: 0 }, '2.3'],
  [84.4, { type: 'percentage' }, '84%'],
  [NaN, { type: 'round' }, ''],
] as const)('%d is written as %j asks', (value, params, text) => {
  expect(formatChartValue(value, params)).toBe(text);
});
