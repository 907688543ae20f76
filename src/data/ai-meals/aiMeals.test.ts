import { NutrientsProvider } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { getFoodItemResultsForMealDescription } from './getFoodItemResultsForMealDescription';
import { pollAnalysis } from './pollAnalysis';

const standIn = withStandIn();
const DESCRIBE = 'RequestParseMealDescriptionIntoFoodItems';
const { Nutritionix, OpenAi } = NutrientsProvider;

describe('with a backend', () => {
  beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
  beforeEach(() => standIn().fail({ on: DESCRIBE, analysisMs: 0 }));

  test.each([OpenAi, Nutritionix])('turns a description into foods with %s', async (provider) => {
    const items = await getFoodItemResultsForMealDescription('two eggs and toast', provider);
    expect(items).toMatchObject([
      { provider, name: 'Egg', serving: { quantity: 2, unit: 'large', massGrams: 100 } },
      { provider, name: 'Whole wheat toast', serving: { quantity: 2, unit: 'slices' } },
    ]);
    expect(items[0]?.macros.calories).toBe(144);
    // One large egg weighs 50 g, which with a quantity of 2 makes the 100 g expected above.
    expect(items[0]?.servingUnits).toContainEqual({ unitName: 'large', value: 50 });
  });

  // The last column is only a part of the message, as toThrow looks for a substring. A cut line
  // while sending is expected with its raw text, not with the wording that
  // getErrorMessageForReason has for it.
  test.each([
    ['is blank', ' \n', {}, 'No description provided.'],
    ['names no food', '...', {}, 'Unable to determine specific items'],
    ['fails', 'eggs', { analysisFails: 'Could not get response from OpenAI' }, 'taking too long'],
    ['cannot be sent', 'eggs', { offline: true, times: 2 }, 'Network request failed'],
  ])('tells the member when a description %s', async (_, description, fault, text) => {
    // beforeEach has already set a fault on this request, so it is cleared before the row's own is
    // set.
    standIn().heal();
    standIn().fail({ on: DESCRIBE, analysisMs: 0, ...fault });
    await expect(getFoodItemResultsForMealDescription(description, OpenAi)).rejects.toThrow(text);
  });
});

describe('while an analysis runs', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const running = { __typename: 'ProcessingMealDescriptionResult', jobId: '', status: '' } as const;

  test('asks for a minute', async () => {
    const ask = jest.fn(async () => running);
    // The catch is attached before the clock moves, so that a rejection during the advance is
    // handled and can be compared as a string.
    const ending = pollAnalysis(ask).catch(String);
    await jest.advanceTimersByTimeAsync(70_000);
    expect(await ending).toContain('Polling timeout exceeded');
    // 120 questions in 60 seconds are one every 500 ms; the 70 seconds above leave room for the
    // end to show.
    expect(ask).toHaveBeenCalledTimes(120);
  });

  const done = {
    __typename: 'SuccessfulMealDescriptionResult',
    jobId: '',
    status: '',
    foodItems: null,
  } as const;
  const lineIsCut = async () => {
    throw new TypeError('Network request failed');
  };

  test('has its outcome told after a break from the app, also when the line comes back late', async () => {
    const ask = jest.fn<Promise<typeof done | typeof running>, []>(async () => running);
    const items = pollAnalysis(ask);
    await jest.advanceTimersByTimeAsync(5000);
    // Moves the clock by ten minutes without firing timers, as when the app was suspended. That is
    // far beyond the minute of polling, yet the outcome must still be fetched.
    jest.setSystemTime(Date.now() + 600_000);
    ask.mockImplementation(lineIsCut);
    // Nine seconds of failures stay just below the ten after which the next test expects polling
    // to give up.
    await jest.advanceTimersByTimeAsync(9000);
    ask.mockImplementation(async () => done);
    await jest.advanceTimersByTimeAsync(500);
    await expect(items).resolves.toEqual([]);
    // No timer may be left once the promise has settled, or polling would go on unseen.
    expect(jest.getTimerCount()).toBe(0);
  });

  test('ends with the error of the line once nothing was answered for ten seconds', async () => {
    const ask = jest.fn<Promise<typeof running>, []>(async () => running);
    const ending = pollAnalysis(ask).catch(String);
    await jest.advanceTimersByTimeAsync(5000);
    ask.mockImplementation(lineIsCut);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await ending).toContain('Network request failed');
    expect(jest.getTimerCount()).toBe(0);
  });

  test('takes the first outcome, whichever question it answers', async () => {
    // The first question is answered with null after five seconds, while the second gets the
    // outcome at once. Polling must therefore not wait for one answer before it asks again, and
    // the count of two shows that it stops with the outcome.
    const ask = jest
      .fn()
      .mockImplementationOnce(() => new Promise((answer) => setTimeout(answer, 5000, null)))
      .mockResolvedValue({
        __typename: 'SuccessfulImageDetectionResult',
        jobId: '',
        status: '',
        foodItems: null,
      });
    const items = pollAnalysis(ask);
    await jest.advanceTimersByTimeAsync(10_000);
    await expect(items).resolves.toEqual([]);
    expect(ask).toHaveBeenCalledTimes(2);
  });
});
