import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { withStandIn } from '@test/withStandIn';

import { getTargetRecommendationsQuery } from './getTargetRecommendationsQuery';
import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import { getTargetsHistoryQuery } from './getTargetsHistoryQuery';

withStandIn();

test('habits of a newer backend, which this version cannot name, stay outside of the app', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    // Renaming a known habit keeps the answer well formed: only the metric's name is strange.
    const text = (await answer.text()).replaceAll('total_fiber', 'cold_plunges');
    return new Response(text, { status: answer.status });
  };
  const today = getTodaysDateFormatted();
  const habits = [
    await getTargetsForDayQuery(today),
    await getTargetsHistoryQuery(today, today),
    await getTargetRecommendationsQuery(),
  ];
  globalThis.fetch = fetch;
  for (const answer of habits) {
    // Without this check an empty answer would pass too.
    expect(JSON.stringify(answer)).toContain('total_protein');
    expect(JSON.stringify(answer)).not.toContain('cold_plunges');
  }
});
