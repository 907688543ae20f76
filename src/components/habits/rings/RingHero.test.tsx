/*
 * Checks that RingHero and HabitDayRings fill the ring of an energy balance by the calories eaten.
 * The same day is drawn twice with only the first habit exchanged, and 1000 of 2000 must come out
 * like 50 of 100.
 */
import '@test/signedOutPhone';
import { render, screen } from '@testing-library/react-native';

import { HabitDayRings } from '@/components/calendar/HabitDayRings';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { useHabitHistoryStore } from '@/data/habit-targets/useHabitHistoryStore';

import { RingHero } from './RingHero';

const DAY = '2025-06-18';
/**
 * Two numbers in one: 1000 eaten and 2300 burned make 100,002,300.
 */
const EATEN_AND_BURNED = 1000 * 100_000 + 2300;

test('an energy balance fills its rings as far as the calories that were eaten', () => {
  const others = [
    { metric: 'total_fiber', goal: 30, actual: 10 },
    { metric: 'step_count', goal: 7000, actual: 5000 },
  ] as const;
  const draw = (balance: HabitAttainment) => {
    const habits = [balance, ...others];
    useHabitHistoryStore.setState({ habitProgressByDay: new Map([[DAY, habits]]) });
    const { unmount } = render(
      <>
        <RingHero date={DAY} />
        <HabitDayRings habits={habits} />
      </>,
    );
    // Keeps only the dash offsets and paths, which tell how far rings are filled, so colours do
    // not enter the comparison.
    const lines = JSON.stringify(screen.toJSON()).match(/"(strokeDashoffset|d)":[^,}]+/g);
    unmount();
    return lines;
  };
  const half = draw({ metric: 'energy_balance', goal: 2000, actual: EATEN_AND_BURNED });
  // Without this, two drawings in which nothing matched would count as equal.
  expect(half).toHaveLength(6);
  expect(half).toEqual(draw({ metric: 'total_protein', goal: 100, actual: 50 }));
});
