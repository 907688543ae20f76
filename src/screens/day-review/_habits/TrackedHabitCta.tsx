/*
 * Turns the suggestion on a habit card into a button that either opens the goal editor or starts a
 * new log for the day in question.
 */
import { useHabitEditTargetValueBottomSheet } from '@/components/habits/useHabitEditTargetValueBottomSheet';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import { CallToAction } from '../_components/CallToAction';
import { getMissingLogTime } from '../_data/getMissingLogTime';
import type { HabitCtaType } from './getMessageForTargetResult';

interface TrackedHabitCtaProps {
  /** "yyyy-MM-dd" */
  date: string;
  metricType: SupportedTargetMetricType;
  ctaLabel: string;
  ctaType: HabitCtaType;
}

/** What the member can do about a habit. */
export function TrackedHabitCta({ date, metricType, ctaLabel, ctaType }: TrackedHabitCtaProps) {
  // The hook returns the sheet along with its opener, so the sheet has to be rendered below for
  // the editor to appear.
  const { bottomSheet, openHabitConfiguration } = useHabitEditTargetValueBottomSheet();
  const navigateToLogging = useNavigateToLogging();
  const act = () => {
    if (ctaType === 'configure_goal') return openHabitConfiguration(metricType);
    // Every type other than the goal and the missing meal is logged as exercise. A new type would
    // land there too unless it gets a branch here.
    const isMeal = ctaType === 'add_missing_food_log';
    return navigateToLogging({
      type: isMeal ? 'FOOD_WITH_MACROS' : 'EXERCISE',
      timestamp: getMissingLogTime(date),
      source: 'day_review',
      event: {
        name: `Day Review - Add Missing ${isMeal ? 'Meal' : 'Log'} Button Tapped`,
      },
    });
  };
  return (
    <>
      <CallToAction buttonId="dayReview.habit.learnMore" label={ctaLabel} onPress={act} />
      {bottomSheet}
    </>
  );
}
