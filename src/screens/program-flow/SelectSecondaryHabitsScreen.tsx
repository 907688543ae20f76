/*
 * Lets the member decide which of the habits that lose their ring are still tracked in the
 * background. The outer component loads the habits and compares them with those selected in the
 * shared draft store; the inner one keeps the member's choice in local state. The store learns of
 * that choice only on Continue, just before the router moves on. Leaving the screen in another way
 * therefore leaves the draft as it was.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FlowFooter } from '@/components/programs/FlowFooter';
import { OptionCard } from '@/components/programs/OptionCard';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { describeTarget } from '@/data/habit-targets/describeTarget';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { findFormerLoops } from '@/data/habit-targets/habits-config-draft/formerHabits';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

/** The habits that lose their ring: each can be followed on without one. */
export function SelectSecondaryHabitsScreen() {
  useNewScreenHeaderStyle('Keep Tracking Habits');
  // Subscribed through a selector, so a changed selection in the draft gives a new list of former
  // habits.
  const chosen = useHabitsConfigDraftStore(selectSelectedHabits);
  // The inner component is mounted once the habits are there, which lets its hooks work with a
  // finished list and needs no loading case there.
  return (
    <Loaded failure="Your habits could not be loaded" of={useHabits({ includeAll: true })}>
      {(habits) => <HabitsToKeep habits={findFormerLoops(habits, chosen)} />}
    </Loaded>
  );
}

/**
 * Relies on one entry per metric type: the type is the key of the card, the identity in the
 * stopped list and the part that sets the optionId apart.
 */
function HabitsToKeep({ habits }: { habits: readonly HabitTarget[] }) {
  const styles = createStyles(useTheme());
  const { next } = useProgramFlowRouter();
  // Holds the exceptions, not the kept habits. Empty means that everything goes on, so all cards
  // start out ticked without any set-up from the habits.
  const [stopped, setStopped] = useState<readonly SupportedTargetMetricType[]>([]);
  // Derived on each render and in the order of habits. With three habits and one stopped, kept has
  // two entries and the summary names both groups; with none stopped the lengths match and one
  // sentence is enough.
  const kept = habits.filter(({ metricType }) => !stopped.includes(metricType));
  // Works from the last state instead of the rendered one, so two presses before the next render
  // both count. A second press on the same metric takes it out again.
  const toggle = (metric: SupportedTargetMetricType) =>
    setStopped((last) =>
      last.includes(metric) ? last.filter((other) => other !== metric) : [...last, metric],
    );
  // Joins display names for the summary, in the order of the list it is given.
  const namesOf = (list: readonly HabitTarget[]) =>
    list.map(({ metricType }) => METRIC_NAME_MAPPING[metricType]).join(', ');
  // The kept habits go with their target values, since those have to be carried over. The second
  // list has the metric types of all habits shown here, so the store can tell the ones given up
  // from those that were never in question.
  const goOn = () => {
    // Read through getState because this is an event handler: it needs the action at the moment of
    // the press, not a subscription.
    useHabitsConfigDraftStore.getState().keepAsSecondary(
      kept.map(({ metricType, targetValue }) => ({ metricType, targetValue })),
      habits.map(({ metricType }) => metricType),
    );
    // Comes after the write, so the next step already finds the choice in the draft.
    next();
  };
  // If every habit is stopped, the line about continued tracking is left out, as it would have no
  // names to show.
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <Body color="secondary">Your new program removes these habit loops from your daily habit rings.</Body>
        <Body color="secondary">
          Select which of your current habits you&apos;d like to continue tracking in the background.
        </Body>
        {habits.map(({ metricType, targetValue }) => (
          <OptionCard
            accessibilityRole="checkbox"
            description={describeTarget(metricType, targetValue)}
            isSelected={!stopped.includes(metricType)}
            key={metricType}
            onPress={() => toggle(metricType)}
            optionId={`secondaryHabit.${metricType}`}
            title={METRIC_NAME_MAPPING[metricType]}
          />
        ))}
        <View style={styles.summary}>
          {kept.length === habits.length ? (
            <Body color="secondary">All habits will continue to be tracked on the My Data tab.</Body>
          ) : (
            <>
              {kept.length > 0 && (
                <Body color="secondary">
                  Will continue tracking: <Body fontWeight="600">{namesOf(kept)}</Body>
                </Body>
              )}
              <Body color="secondary">
                Will stop tracking:{' '}
                <Body fontWeight="600">
                  {namesOf(habits.filter(({ metricType }) => stopped.includes(metricType)))}
                </Body>
              </Body>
            </>
          )}
        </View>
      </TideraScrollView>
      <FlowFooter buttonId="selectSecondaryHabits.continue" onPress={goOn} title="Continue" />
    </View>
  );
}

/**
 * The summary gets a margin on top of the list gap, which sets it apart from the cards.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.sm },
  summary: { gap: spacing.s, marginTop: spacing.s },
}));
