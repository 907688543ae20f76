/*
 * Opens the flow and decides which of two pages it starts with. A habit that already has a ring
 * goes straight to its target; otherwise the member picks one of the current loops to give up. The
 * choice is kept in the flow context, where the configuration and review screens find it.
 * Continuing stays blocked until the choice matches a loop that is on the list.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';

import { HabitMetricCard } from '@/components/habits/HabitMetricCard';
import { useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { FlowFooter } from '@/components/programs/FlowFooter';
import { type HabitTarget, hasRing, RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { parseHabitTargets } from '@/data/habit-targets/TargetPerMetric';
import { useHabits } from '@/data/habit-targets/useHabits';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { HEADER_INSET } from '@/platform/headerInset';

import { useNewHabit } from './_data/newHabitContext';
import { ConfigureNewHabit } from './ConfigureNewHabit';

/** The member chooses which of her three habit loops makes room, unless the new one has a ring itself. */
export function RecapAndRemoveHabit() {
  const { isHabitLoop } = useNewHabit();
  const { goBack } = useNavigation();
  // The header options are memoized so that they keep their identity between renders and change
  // only with goBack.
  const header = useMemo(
    () => ({
      headerBackVisible: false,
      // As the system back button is hidden, this one is the header's way out.
      headerLeft: () => (
        <CloseButton
          buttonId="newHabitRecap.closeButton"
          containerStyle={{ marginLeft: HEADER_INSET }}
          onPress={goBack}
        />
      ),
    }),
    [goBack],
  );
  // The title follows the same flag as the page below, so the two change together.
  useNewScreenHeaderStyle(isHabitLoop ? 'Habit Loop' : 'New Habit Loop', header);
  return (
    <Loaded failure="Your habits could not be loaded" of={useHabits({ includeAll: true })}>
      {(habits) =>
        isHabitLoop ? (
          <ConfigureNewHabit />
        ) : (
          <HabitToReplace loops={habits.filter(({ priority }) => hasRing(priority))} />
        )
      }
    </Loaded>
  );
}

/**
 * Gets only habits whose priority gives them a ring. A press on a card writes its metric to the
 * context, and the card whose metric equals the stored one is drawn as active, so at most one kind
 * of habit is chosen at a time.
 */
function HabitToReplace({ loops }: { loops: readonly HabitTarget[] }) {
  const { navigate } = useNavigation();
  const styles = createStyles(useTheme());
  const { newMetricType, replaced, setReplaced } = useNewHabit();
  // The loops carry the member's own targets, handed over per metric, with the recommended ones
  // beside them.
  const states = useHabitRingStates({
    configurations: parseHabitTargets(loops),
    recommendations: RECOMMENDED_TARGET_MAPPING,
  });
  // Compares with the list instead of merely testing for a value, because the first choice may
  // come from the route's parameters. If those name a habit that is not among the loops shown, no
  // card is active and Continue stays disabled until the member picks one.
  const isChosen = loops.some(({ metricType }) => metricType === replaced);
  // The footer that calls this is rendered only with a new metric and enabled only for a listed
  // choice, so both values in the event are set.
  const goOn = () => {
    posthogCapture('New Habit Recommendation - Continue from Recap', {
      newMetricType,
      metricTypeToRemove: replaced,
    });
    // No parameters are needed: the next screen reads the choice from the context.
    navigate('ConfigureNewHabit');
  };
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <Title2 accessibilityRole="header">Choose Habit Loop to Replace</Title2>
        {newMetricType && (
          <Body color="secondary">
            Select which of your current habit loops you&apos;d like to replace with the{' '}
            <Body color="interactive" fontWeight="600">
              {METRIC_NAME_MAPPING[newMetricType]}
            </Body>{' '}
            habit loop.
          </Body>
        )}
        {loops.map(({ metricType }) => (
          <HabitMetricCard
            canAddMoreHabits
            hideChevron
            key={metricType}
            metricState={{ ...states[metricType], isActive: metricType === replaced }}
            metricType={metricType}
            onDeselect={setReplaced}
            onPress={setReplaced}
            showSelectionGlow
          />
        ))}
        <Body color="secondary">
          The outgoing habit loop will still be tracked on the My Data tab under the Secondary area within the
          Habit Loops section, but will no longer be one of your three primary habit loops.
        </Body>
      </TideraScrollView>
      {newMetricType && (
        <FlowFooter
          buttonId="newHabitRecap.continueButton"
          disabled={!isChosen}
          onPress={goOn}
          title="Continue"
        />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.sm },
}));
