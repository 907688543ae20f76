/*
 * Walks the user through the score in steps, from an opening picture over a live line to a closing
 * picture. The step number decides what is rendered and which demonstration plays, and Next stays
 * disabled until that has ended. The line is driven through a ref, while the score is a shared
 * value from which the colour of both line and indicator is derived. On the slider step the
 * released stability shapes spikes that repeat on a timer. Closing marks the introduction as seen,
 * except in debug mode.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { interpolateColor, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { InteractiveLine, type InteractiveLineHandle } from '@/components/glucose-line/InteractiveLine';
import { ScoreIndicator } from '@/components/glucose/ScoreIndicator';
import { Layout } from '@/constants/Layout';
import { useStabilityScoreDisplayFlag } from '@/data/trends/useStabilityScoreDisplayFlag';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { StabilitySlider } from './_components/StabilitySlider';
import { LAST_STEP, StepContent } from './_components/StepContent';
import { useDemonstration } from './_data/useDemonstration';
import { BASE_SCORE, getChangeAt, INITIAL_SCORE, SCORE_COLORS, SCORE_STOPS } from './_utils/stabilityScore';

const CHART_HEIGHT = 240;
/**
 * With six texts the last step is 5, so the slider appears on step 4.
 */
const SLIDER_STEP = LAST_STEP - 1;
const NEXT_SPIKE_MS = 3000;

/** Explains the glucose stability score with an invented glucose line. */
export function StabilityScoreOnboarding() {
  const { goBack } = useNavigation();
  const { debugMode } = useRoute<RouteOf<'StabilityScoreOnboarding'>>().params;
  const setSeen = useStabilityScoreDisplayFlag()[1];
  const [step, setStep] = useState(0);
  // Holds the value at which the slider was let go, not the one under the finger, so dragging does
  // not restart the spikes.
  const [stability, setStability] = useState(BASE_SCORE);
  const line = useRef<InteractiveLineHandle>(null);
  const score = useSharedValue(INITIAL_SCORE);
  const color = useDerivedValue(() => String(interpolateColor(score.get(), SCORE_STOPS, SCORE_COLORS)));
  // Needs a stable identity: useDemonstration has it among its effect's dependencies, and a new
  // function on each render would start the script again.
  const moveScore = useCallback(
    (to: number, duration: number) => score.set(withTiming(to, { duration })),
    [score],
  );
  // Called before the effect below, so on the slider step the demonstration clears the line first
  // and the spikes start afterwards.
  const isPlayed = useDemonstration(step, line, moveScore);

  useEffect(() => {
    if (step !== SLIDER_STEP) return;
    // Reads the ref at each call, and getChangeAt draws new random amounts, so spikes at the same
    // stability differ.
    const spike = () => line.current?.triggerChange(getChangeAt(stability));
    line.current?.clearChanges();
    spike();
    const timer = setInterval(spike, NEXT_SPIKE_MS);
    // Leaving the step or releasing the slider at another value stops the old timer; otherwise
    // several would push the line at once.
    return () => clearInterval(timer);
  }, [stability, step]);

  // Serves both the header's button and Done on the last step, so leaving early also counts as
  // seen.
  const close = useCallback(() => {
    goBack();
    if (!debugMode) setSeen({ stability_score_onboarding_seen: true });
  }, [debugMode, goBack, setSeen]);
  const next = () => {
    // Reports the step being left: the first press sends 0.
    posthogCapture('Interactive Onboarding Progress', { step });
    setStep(step + 1);
  };
  useNewScreenHeaderStyle(
    'Intro to glucose stability',
    useMemo(
      () => ({
        headerBackVisible: false,
        // Together with headerBackVisible this leaves the close button as the header's one way
        // out.
        headerLeft: () => null,
        headerRight: () => <CloseButton buttonId="stabilityScoreOnboarding.closeButton" onPress={close} />,
      }),
      [close],
    ),
  );

  // The last step has no chart, and its button closes the screen instead of advancing.
  const isLast = step === LAST_STEP;
  return (
    <TideraContentView style={styles.screen}>
      {step > 0 && !isLast && (
        <View style={styles.chart}>
          <View style={styles.line}>
            <InteractiveLine
              displayLimitSuggestionLabel={false}
              displayOptimalRange={false}
              ref={line}
              stroke={color}
            />
          </View>
          <ScoreIndicator animatedScore={score} colorForScore={color} />
        </View>
      )}
      <StepContent step={step} />
      {step === SLIDER_STEP && <StabilitySlider onRelease={setStability} score={score} />}
      <TideraButton
        buttonId="stabilityScoreOnboarding.nextButton"
        disabled={!isPlayed}
        onPress={isLast ? close : next}
        size="large"
        style={styles.button}
        title={isLast ? 'Done' : 'Next'}
        type="tinted"
      />
    </TideraContentView>
  );
}

const styles = {
  screen: { flex: 1 },
  chart: { height: CHART_HEIGHT, marginBottom: 120, marginTop: 16 },
  line: { height: CHART_HEIGHT, justifyContent: 'center' },
  button: {
    alignSelf: 'center',
    marginBottom: Layout.isSmallDeviceHeight ? 10 : 30,
    marginTop: 'auto',
    width: '40%',
  },
} as const;
