/*
 * Tests which prompt is chosen for a given set of visits, closed prompts and days of usage. Times
 * are given as days before a frozen clock, so the limits can be hit exactly.
 */
import { subDays } from 'date-fns/subDays';

import { getLabsPrompt, type LabsModalDisplayFlags } from './labsPrompt';

const NOW = new Date(2026, 9, 20, 12).getTime();
// The code under test reads Date.now itself, so the clock has to stand still at the moment that
// `ago` counts from.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

const ago = (days: number) => subDays(NOW, days).getTime();
const NOTHING_SEEN: LabsModalDisplayFlags = {
  discovery_modal_seen: false,
  results_are_in_seen: {},
  time_for_another_test_seen: {},
};
/**
 * The fixed id is what the seen flags in the table refer to; a flag under `old` belongs to another
 * visit.
 */
const visit = (visitDaysAgo: number, resultsDaysAgo: number | null, status = 'results_completed') => ({
  id: 'latest',
  status,
  visitTimestamp: ago(visitDaysAgo),
  resultsTimestamp: resultsDaysAgo === null ? null : ago(resultsDaysAgo),
});

// Columns are the name, the visits, the flags that differ from nothing seen, the days of usage and
// the expected type. Seven days still count as news and eight do not; a reminder needs more than
// 90.
test.each([
  ['nothing on the fourth day', [], {}, 4, undefined],
  ['an invitation from the fifth day on', [], {}, 5, 'discovery'],
  ['no second invitation', [], { discovery_modal_seen: true }, 50, undefined],
  ['new results for a week', [visit(12, 7)], {}, 50, 'results_are_in'],
  ['no old results', [visit(12, 8)], {}, 50, undefined],
  ['no results without a time', [visit(12, null)], {}, 50, undefined],
  ['no results twice', [visit(12, 2)], { results_are_in_seen: { latest: ago(1) } }, 50, undefined],
  ['results of a new visit', [visit(12, 2)], { results_are_in_seen: { old: ago(1) } }, 50, 'results_are_in'],
  ['late results before a reminder', [visit(95, 2)], {}, 99, 'results_are_in'],
  ['a reminder after 90 days', [visit(91, 80)], {}, 99, 'time_for_another_test'],
  ['no reminder soon', [visit(200, 190)], { time_for_another_test_seen: { latest: ago(30) } }, 99, undefined],
  [
    'a reminder every 90 days',
    [visit(200, 190)],
    { time_for_another_test_seen: { latest: ago(91) } },
    99,
    'time_for_another_test',
  ],
])('the member sees %s', (_, visits, seen, daysFromFirstDayOfUsage, type) => {
  const flags = { ...NOTHING_SEEN, ...seen };
  expect(getLabsPrompt({ visits, flags, daysFromFirstDayOfUsage })?.type).toBe(type);
});
