/*
 * Checks that repeated insights are listed once and that the text and guided filters work
 * together.
 */
import type { UserFeed } from '@/data/insights/UserFeed';

import { filterInsights, getDistinctInsights } from './filterInsights';

/**
 * The cast lets a sample hold only the fields that a test needs.
 */
const insight = (identifier: string, content: object) => ({ identifier, content }) as unknown as UserFeed;
const walk = insight('walk', { title: 'Walk after lunch', featureInGuidedDayReview: true });
const sleep = insight('sleep', { header: 'Night', title: 'A short one', description: 'Go to bed early' });

test('an insight of several days is listed once, as it came first', () => {
  const again = insight('walk', { title: 'Walk after dinner' });
  const days = [
    { clientDate: '2026-12-01', feed: [walk, sleep] },
    { clientDate: '2026-12-02', feed: [again] },
  ];
  expect(getDistinctInsights(days)).toEqual([walk, sleep]);
});

// "Night A short" runs from the header into the title, so it is found only because the fields are
// joined by spaces. "bed" stands in the description of an insight that is not guided.
test.each([
  ['', false, [walk, sleep]],
  ['', true, [walk]],
  ['Night A short', false, [sleep]],
  ['night', false, []],
  ['bed', true, []],
])('"%s" with only guided ones %s', (text, onlyGuided, found) => {
  expect(filterInsights([walk, sleep], text, onlyGuided)).toEqual(found);
});
