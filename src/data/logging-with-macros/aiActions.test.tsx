import { NutrientsProvider } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { delay } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';
import { sampleEntry } from '@test/sampleEntry';
import { withStandIn } from '@test/withStandIn';

import { createRunAnalysis } from './createRunAnalysis';
import type { ItemList } from './LoggingWithMacrosState';
import { useLoggingWithMacrosState } from './useLoggingWithMacrosState';

// The alert is a mock, so that tests can compare the exact words a member would get.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
// Hands the uri back as the picture's data, so a photo in these tests needs no real file.
jest.mock('@/platform/resizePhoto', () => ({ resizePhoto: async (uri: string) => ({ base64: uri }) }));

const standIn = withStandIn();
const store = useLoggingWithMacrosState.getState;
const { Nutritionix, OpenAi } = NutrientsProvider;
const NOON = new Date('2026-05-20T12:00').getTime();

const names = () => store().logFoodItems.map(({ name }) => name);
/**
 * Sets both requests, text and photo, in one go. The given fault is spread last, so `{ analysisMs:
 * 400 }` replaces the 0 ms that otherwise applies.
 */
const analyses = (fault: object) => {
  for (const on of ['RequestParseMealDescriptionIntoFoodItems', 'RequestDetectFoodItemsFromBase64Image'])
    standIn().fail({ on, analysisMs: 0, times: 9, ...fault });
};
/**
 * Returns the promise without awaiting it, which lets a test close the meal while the analysis
 * runs.
 */
const submitText = (text: string, list: ItemList = 'logFoodItems') => {
  store().setAiDescribeMealDescription(text, list);
  return store().submitAiDescribeAnalysis(list, Nutritionix);
};

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
// Restores real timers even when the test with fake ones fails halfway; the other tests wait for
// real time.
afterEach(() => jest.useRealTimers());
// The store is shared by all tests here, and the alert mock adds up its calls, so both are cleared
// before each test.
beforeEach(() => {
  jest.mocked(alert).mockClear();
  store().reset();
  store().startNewLog(NOON);
});

test('a described meal goes to its review, and its text can be brought back', async () => {
  analyses({});
  const field = { blur: jest.fn(), clear: jest.fn() };
  store().setAiDescribeMealDescription('two eggs and toast'.padEnd(100));
  const analysis = store().submitAiDescribeAnalysis('logFoodItems', Nutritionix, field);
  expect(store().aiAnalysisIsProcessing).toBe(true);
  // The text is padded to 100 characters: 100 * 4 / 35 rounds to 11, and 5 more make 16 seconds.
  // Rounding absorbs the few milliseconds since the start.
  expect(Math.round(((store().aiAnalysisTargetCompletionTime ?? 0) - Date.now()) / 1000)).toBe(16);
  await analysis;
  expect(names()).toEqual(['Egg', 'Whole wheat toast']);
  // An item without an id would put its empty id into the set, so one comparison proves that every
  // item has both an id and the right source.
  expect(new Set(store().logFoodItems.map(({ id, source }) => id && source))).toEqual(
    new Set(['AI_DESCRIBE']),
  );
  expect(store()).toMatchObject({
    isReviewingLog: true,
    aiDescribeMealDescription: '',
    aiAnalysisIsProcessing: false,
    aiAnalysisTargetCompletionTime: null,
  });
  // The description is kept with its padding, hence the trim.
  expect(store().previousAiDescribeMealDescription.trim()).toBe('two eggs and toast');
  expect(field.clear).toHaveBeenCalled();
});

// The three cases are two different texts that are joined, equal texts that are named once, and a
// placeholder title that is dropped in favour of the note.
test.each([
  ['Eggs', 'with toast', 'Eggs, with toast'],
  ['Eggs', 'Eggs', 'Eggs'],
  ['Morning meal', 'Eggs', 'Eggs'],
])('a meal of the old kind, "%s" with the note "%s", is described as "%s"', (title, note, description) => {
  store().goToMealDescribe(sampleEntry({ title, note }));
  expect(store().aiDescribeMealDescription).toBe(description);
});

test('a meal of the old kind can be the description of a recipe, and leaves the meal alone', () => {
  // Puts the review in front first, because the path for a meal would close it and the path for a
  // recipe must not.
  store().goToReview();
  store().goToMealDescribe(sampleEntry({ title: 'Soup' }), 'recipeFormIngredients');
  expect(store()).toMatchObject({
    aiDescribeRecipeDescription: 'Soup',
    recipeIngredientAddItemsMode: 'aiDescribe',
    aiDescribeMealDescription: '',
    isReviewingLog: true,
  });
});

test('a photographed meal takes the time of its photo', async () => {
  analyses({});
  await store().submitAiImageDetectAnalysis(OpenAi);
  expect(alert).toHaveBeenCalledWith('Error', 'Please select an image to add items to your meal.');
  // One second before the meal's own time, so the check below fails unless the photo's time is
  // taken over.
  store().setAiImageDetectSelectedImage({ uri: 'photo', timestamp: NOON - 1000 });
  await store().submitAiImageDetectAnalysis(OpenAi);
  expect(names().length).toBeGreaterThan(1);
  expect(store()).toMatchObject({ logTimestamp: NOON - 1000, aiImageDetectSelectedImage: null });
});

test('a failed analysis keeps what the member has entered', async () => {
  analyses({ analysisFails: 'Out of order' });
  const photo = { uri: 'photo', timestamp: NOON };
  const field = { blur: jest.fn(), clear: jest.fn() };
  store().setAiDescribeMealDescription('eggs');
  store().setAiImageDetectSelectedImage(photo);
  await store().submitAiDescribeAnalysis('logFoodItems', OpenAi, field);
  await store().submitAiImageDetectAnalysis(OpenAi);
  // Neither text is a `failed` text of the actions: an analysis that began and then failed is
  // reported in other words than one that never began.
  expect(jest.mocked(alert).mock.calls).toEqual([
    ['Error', expect.stringContaining('while analyzing your description')],
    ['Error', 'An unknown error has occurred. Please try again later.'],
  ]);
  expect(field.clear).not.toHaveBeenCalled();
  expect(store()).toMatchObject({
    aiDescribeMealDescription: 'eggs',
    aiImageDetectSelectedImage: photo,
    aiAnalysisIsProcessing: false,
    logFoodItems: [],
  });
});

test.each([{ status: 502 }, { offline: true }, { code: 'INTERNAL_SERVER_ERROR' }])(
  'an analysis that the backend never began (%j) ends in words for the member',
  async (fault) => {
    analyses(fault);
    await submitText('eggs');
    store().setAiImageDetectSelectedImage({ uri: 'photo', timestamp: NOON });
    await store().submitAiImageDetectAnalysis(OpenAi);
    // Here the `failed` texts that the two submit actions pass to `runAnalysis` are what the
    // member reads.
    expect(jest.mocked(alert).mock.calls).toEqual([
      ['Error', 'Could not derive items from meal description. Please try again later.'],
      ['Error', 'Could not detect items from this image. Please try again.'],
    ]);
  },
);

test.each([
  ['succeeds', {}],
  ['fails', { analysisFails: 'Out of order' }],
])('nothing of an analysis that %s shows in the next meal', async (_, fault) => {
  analyses(fault);
  const late = submitText('pizza');
  store().reset();
  store().startNewLog(NOON);
  standIn().heal();
  // The second analysis takes 400 ms and so is still running when the first one ends. That shows
  // whether the late one wrongly switches off the processing state or clears the new description.
  analyses({ analysisMs: 400 });
  const next = submitText('banana');
  await late;
  expect(store()).toMatchObject({ aiAnalysisIsProcessing: true, aiDescribeMealDescription: 'banana' });
  await next;
  expect(names()).toEqual(['Banana']);
  expect(alert).not.toHaveBeenCalled();
});

test('an analysis is ended after 75 seconds in which the app ran, and not by a break from the app', async () => {
  jest.useFakeTimers();
  const texts = { tooLate: 'Too late', failed: '' };
  const runAnalysis = createRunAnalysis(useLoggingWithMacrosState.setState, store);
  // The promise never settles, so nothing but the time limit can end this analysis.
  const analysis = runAnalysis({ expectedSeconds: 5, run: () => new Promise(() => {}), texts });
  // At the return each timer that was set before fires once.
  jest.runOnlyPendingTimers();
  // A limit kept in one long timeout would have fired above already; the analysis must still run
  // after 74 seconds and end at 75.
  await jest.advanceTimersByTimeAsync(74_000);
  expect(store().aiAnalysisIsProcessing).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(await analysis).toBe(false);
  expect(alert).toHaveBeenCalledWith('Error', 'Too late');
  // An ended analysis must not leave a timer running.
  expect(jest.getTimerCount()).toBe(0);
});

test('the ingredients of one recipe do not land in another', async () => {
  analyses({});
  store().showRecipeForm();
  const late = submitText('pasta', 'recipeFormIngredients');
  // Gives the analysis time to get under way before its recipe form is closed and another one
  // opened.
  await delay(100);
  store().hideRecipeForm();
  store().showRecipeForm();
  await late;
  expect(store().recipeFormIngredients).toEqual([]);
  // A second analysis, for the form that is now open, does land, so only the outdated result was
  // dropped.
  await submitText('rice', 'recipeFormIngredients');
  expect(store().recipeFormIngredients).toHaveLength(1);
  expect(names()).toEqual([]);
});
