/*
 * Walks the member through an introduction to habit loops in numbered steps. The first shows a
 * habit to make progress on and holds the Next button until its goal is logged; the following ones
 * show a habit to limit, ending with a slider to try it; the last shows only text. next moves
 * along STEPS and sets the limit ring's amount, while finish, reached from the close button or
 * from Done, records that the introduction was seen and goes back.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import { useUserValue } from '@/data/user/useUserValue';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { HabitRingDisplay } from './_components/HabitRingDisplay';
import { HabitSlider } from './_components/HabitSlider';
import { LoggingButtons } from './_components/LoggingButtons';
import { StepContent } from './_components/StepContent';
import {
  getDemoHabits,
  getLimitStepAmount,
  getLogButtonIncrement,
  getStartingAmount,
} from './_utils/demoHabits';

/** Their numbers are what analytics knows the steps by; 4 is no longer shown. */
const STEPS = [0, 1, 2, 3, 5, 6];
const SLIDER_STEP = 5;
const LAST_STEP = 6;

/** Explains habit loops with the member's own habits. */
export function HabitLoopsOnboarding() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { debugMode, habitContext } = useRoute<RouteOf<'HabitLoopsOnboarding'>>().params;
  const setDisplay = useUserValue('habit_loops_onboarding_display', {
    habit_loops_onboarding_seen: false,
  })[1];
  // The initialiser runs once, so the two habits stay the same through all steps.
  const [{ limit, progress }] = useState(() => getDemoHabits(habitContext));
  const [step, setStep] = useState(0);
  const [done, setDone] = useState(() => getStartingAmount(progress));
  const [used, setUsed] = useState(0);

  const isFirst = step === 0;
  const isLast = step === LAST_STEP;
  const isInteractive = step === SLIDER_STEP;
  const next = () => {
    // Reports the step being left, before the move.
    posthogCapture('Habit Loops Onboarding Progress', { step });
    // Moves by position in the list and not by adding 1: after 3 comes 5. Past the end, LAST_STEP
    // is kept.
    const to = STEPS[STEPS.indexOf(step) + 1] ?? LAST_STEP;
    setStep(to);
    // Reckoned from to, since step still holds the old number in this call. For the slider step
    // this is only the starting amount, which the slider then changes.
    setUsed(getLimitStepAmount(limit, to));
  };
  // Depends on step, so that closing early reports the step at which it happened.
  const finish = useCallback(() => {
    setDisplay({ habit_loops_onboarding_seen: true });
    posthogCapture('Habit Loops Onboarding Completed', { finalStep: step, debugMode });
    goBack();
  }, [debugMode, goBack, setDisplay, step]);
  // With the back button and the left side removed, the header's one way out is the close button,
  // and so it goes through finish. The options are memoised and change only with finish.
  useNewScreenHeaderStyle(
    'Intro to Habit Loops',
    useMemo(
      () => ({
        headerBackVisible: false,
        headerLeft: () => null,
        headerRight: () => <CloseButton buttonId="habitLoopsOnboarding.closeButton" onPress={finish} />,
      }),
      [finish],
    ),
  );

  // Placed above the ring on the slider step and below it on the others that have one.
  const text = <StepContent step={step} />;
  // The ring display is keyed by metric, so the limit habit gets one of its own with fresh state.
  // That one stays mounted from step 1 to step 5, and its ring can move from one step's amount to
  // the next.
  return (
    <TideraContentView style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        {isInteractive && text}
        {!isInteractive && !isLast && (
          <Title2 accessibilityRole="header" style={styles.title}>
            {isFirst ? 'Progress Habit Loops' : 'Limit Habit Loops'}
          </Title2>
        )}
        {!isLast && (
          <View style={styles.rings}>
            <HabitRingDisplay
              celebrates={isFirst}
              habit={isFirst ? progress : limit}
              isInteractive={isInteractive}
              key={isFirst ? progress.metric : limit.metric}
              value={isFirst ? done : used}
            />
          </View>
        )}
        {!isInteractive && text}
        {isFirst && (
          <LoggingButtons
            logItems={progress.logItems}
            onLogItem={() => setDone(done + getLogButtonIncrement(progress))}
          />
        )}
        {isInteractive && <HabitSlider habit={limit} onValueChange={setUsed} value={used} />}
      </TideraScrollView>
      <TideraButton
        buttonId="habitLoopsOnboarding.nextButton"
        disabled={isFirst && done < progress.goal}
        onPress={isLast ? finish : next}
        size="large"
        style={styles.button}
        title={isLast ? 'Done' : 'Next'}
        type="tinted"
      />
    </TideraContentView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: spacing.l, justifyContent: 'center', paddingVertical: spacing.l },
  title: { fontWeight: '600', textAlign: 'center' },
  rings: { maxHeight: 200, paddingHorizontal: 20 },
  button: { marginBottom: spacing.l, marginHorizontal: spacing.l },
}));
