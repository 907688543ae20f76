/*
 * Tests when the review prompt appears, with the glucose days, the build and the store replaced by
 * mocks. Each test starts as a production build with no earlier prompt.
 */
import { act, renderHook } from '@testing-library/react-native';

import { storeReview } from '@/platform/storeReview';

import {
  getLastInAppReviewPromptDate,
  setLastInAppReviewPromptDate,
  useInAppReviewPrompt,
} from './useInAppReviewPrompt';

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables whose
 * names start with "mock".
 */
let mockDays = 0;
let mockBuild = 'prod';
jest.mock('@/data/glucose/useRecentGlucoseDays', () => ({ useRecentGlucoseDays: () => mockDays }));
jest.mock('@/constants/environment', () => ({ isProdOrBeta: () => mockBuild !== 'dev' }));
jest.mock('@/platform/storeReview', () => ({
  storeReview: { isAvailable: async () => true, request: jest.fn(async () => true) },
}));
const request = jest.mocked(storeReview.request);

const DAY = 24 * 60 * 60_000;
const open = async (withDays: number) => {
  mockDays = withDays;
  const view = renderHook(useInAppReviewPrompt);
  // Lets the chain of awaits in the hook finish before a test looks at the calls.
  await act(async () => {});
  return view;
};
beforeEach(() => {
  mockBuild = 'prod';
  request.mockClear();
  // The promise is returned so that Jest waits for the date to be cleared.
  return setLastInAppReviewPromptDate(null);
});

test('asks as soon as eight days are known, and not again on the next visit', async () => {
  const { rerender } = await open(0);
  expect(request).not.toHaveBeenCalled();
  mockDays = 8;
  await act(async () => rerender({}));
  expect(request).toHaveBeenCalledTimes(1);
  await open(9);
  expect(request).toHaveBeenCalledTimes(1);
});

test('asks anew when the member has not finished', async () => {
  request.mockResolvedValueOnce(false);
  await open(8);
  expect(await getLastInAppReviewPromptDate()).toBeNull();
});

// Full days count: 89.9 days are 89 and too few, 90.1 are 90 and enough.
test.each([
  [7, 'prod', 200, 0],
  [8, 'dev', 200, 0],
  [8, 'beta', 89.9, 0],
  [8, 'beta', 90.1, 1],
])('%s days of glucose in %s, asked %s days ago: asks %s times', async (count, build, daysAgo, times) => {
  mockBuild = build;
  await setLastInAppReviewPromptDate(Date.now() - daysAgo * DAY);
  await open(count);
  expect(request).toHaveBeenCalledTimes(times);
});
