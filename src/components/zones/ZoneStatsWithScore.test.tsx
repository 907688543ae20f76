/*
 * Renders a zone's stats with its score and checks what the member reads and what a press does.
 * The first test walks through a scored, a fresh, a waiting and an unscorable meal, with a reading
 * of this moment in the database. The second presses the badge of strenuous exercise inside a card
 * and expects the card to open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { MemberGlucoseStatusContext } from '@/data/sensors/useMemberGlucoseStatus';
import type { UiZoneStats } from '@/data/zones/UiZone';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { insert } from '@/lib/database/operations';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { sampleEntry } from '@test/sampleEntry';

import { ZoneStatsWithScore } from './ZoneStatsWithScore';

// The component is rendered outside a navigation container, where the real useNavigation would
// throw. The rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const CALCULATING = 'Calculating your glucose response. Check back shortly.';
const GAPS = 'Not enough glucose data was available to score this meal.';

// Age and stats together pick the case. The zone lasts 2 hours, so at 0.1 hours it is still
// running and at 3 it ended an hour ago; from then on mayUpdate separates pending from
// unavailable. The peak of 131.6 is expected rounded, as 132.
test.each<[string, hoursAgo: number, UiZoneStats, verdict: string, detail: string]>([
  ['with a score', 3, { score: 62, peak: 131.6, timeAboveRange: 0 }, 'Gentle rise', '132 mg/dL'],
  ['that was just logged', 0.1, {}, 'Score Pending', CALCULATING],
  ['that waits for glucose', 3, { mayUpdate: true }, 'Score Pending', CALCULATING],
  ['without enough glucose', 3, {}, 'Score Unavailable', GAPS],
])('a meal %s says one thing', async (_, hoursAgo, stats, verdict, detail) => {
  const timestamp = Date.now() - hoursAgo * HOUR_MS;
  const reading = insert(GlucoseSchema, { timestamp: Date.now(), kind: 'timeseries', value: 90 });
  // Written before the render, so the component finds recent glucose and can show the pending
  // texts.
  await database.write((writer) => writer.batch([reading]));
  const { unmount } = render(
    <FlagsContext value={flagFallbacks}>
      <MemberGlucoseStatusContext value={{ hasActiveGlucose: true, hadGlucose: true }}>
        <ZoneStatsWithScore
          zone={{
            id: 'zone',
            userId: null,
            range: [timestamp, timestamp + 2 * HOUR_MS],
            stats,
            entries: [sampleEntry({ timestamp })],
          }}
        />
      </MemberGlucoseStatusContext>
    </FlagsContext>,
  );
  // Lets the pending database answers and the state updates they cause settle before the texts are
  // looked up.
  await act(async () => {});
  expect(screen.getByText(verdict)).toBeTruthy();
  expect(screen.getByText(detail)).toBeTruthy();
  unmount();
});

test('the badge of strenuous exercise leaves the touch to the card that it lies on', async () => {
  const open = jest.fn();
  // The strenuous flag in the payload, with no food beside it, is what leaves the badge without a
  // handler of its own.
  const run = sampleEntry({ type: 'EXERCISE', payload: { isStrenuous: true } });
  render(
    <FlagsContext value={flagFallbacks}>
      <MemberGlucoseStatusContext value={{ hasActiveGlucose: true, hadGlucose: true }}>
        <PressableCard onPress={open}>
          <ZoneStatsWithScore
            zone={{
              id: 'zone',
              userId: null,
              range: [run.timestamp, run.timestamp + HOUR_MS],
              stats: {},
              entries: [run],
            }}
          />
        </PressableCard>
      </MemberGlucoseStatusContext>
    </FlagsContext>,
  );
  await act(async () => {});
  // fireEvent climbs from the badge to the nearest handler that is enabled. The badge has none, so
  // the press has to reach the card, exactly once.
  fireEvent.press(screen.getByTestId('MealReview.ScoreButton'));
  expect(open).toHaveBeenCalledTimes(1);
});
