/*
 * Plays a timed script for the current step and tells the screen when it may go on. Each script is
 * a list of actions with waits, run strictly in order against the line and the score. A change of
 * step cancels the running script, and a step without a script counts as played at once.
 */
import { type RefObject, useEffect, useState } from 'react';

import type { InteractiveLineHandle } from '@/components/glucose-line/InteractiveLine';
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { runAndWait } from '@/lib/promiseHelper';

import { BASE_SCORE, INITIAL_SCORE, SLIDER_MIN_VALUE } from '../_utils/stabilityScore';

type MoveScore = (score: number, durationMs: number) => void;
type Action = readonly [
  act: (line: InteractiveLineHandle | null, moveScore: MoveScore) => void,
  waitMs: number,
];

const SHORT = 10;
const LONG = 4000;
/**
 * Waits as long as the score moves, so the next action starts when the movement is due to end.
 */
const toScore = (score: number, ms: number): Action => [(_, moveScore) => moveScore(score, ms), ms];

/** What each step shows, one action after the other. */
const SCRIPTS: Readonly<Record<number, readonly Action[]>> = {
  1: [
    toScore(BASE_SCORE, SHORT),
    [(line) => line?.triggerChange({ delta: 35, decay: 20 }), SHORT],
    toScore(INITIAL_SCORE, LONG),
  ],
  2: [
    toScore(BASE_SCORE, SHORT),
    [(line) => line?.triggerLogChange('🍭', { delta: 200, decay: 50 }), SHORT],
    toScore(SLIDER_MIN_VALUE, LONG),
    toScore(BASE_SCORE, LONG),
  ],
  3: [toScore(BASE_SCORE, SHORT), [(line) => line?.triggerLogChange('🏃', { delta: 150, decay: 50 }), LONG]],
  4: [toScore(BASE_SCORE, SHORT)],
};

/** Plays what the step explains. Tells whether it has ended. */
export function useDemonstration(
  step: number,
  line: RefObject<InteractiveLineHandle | null>,
  moveScore: MoveScore,
): boolean {
  // Stores the step and not a flag: as soon as step changes the two differ, and the result is
  // false in that same render.
  const [playedStep, setPlayedStep] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    const play = async () => {
      // Removes what the previous step left on the line before the new script begins.
      line.current?.clearChanges();
      try {
        for (const [act, waitMs] of SCRIPTS[step] ?? []) {
          await runAndWait(() => act(line.current, moveScore), waitMs);
          // Checked after each wait, so an outdated script does not touch the line or score of the
          // next step.
          if (!isCurrent) return;
        }
      } catch (error) {
        // A failing action ends the script but still falls through to the line below, so the user
        // is not stuck on a disabled button.
        leaveBreadcrumbFromError(error);
      }
      if (isCurrent) setPlayedStep(step);
    };
    void play();
    return () => void (isCurrent = false);
  }, [line, moveScore, step]);
  // Step 2 becomes true after waits of 10 + 10 + 4000 + 4000 = 8020 ms.
  return playedStep === step || !SCRIPTS[step];
}
