/*
 * Lets a member edit one habit's target and guards the way out. The editor reports each chosen
 * value into a ref, which the leave guard compares with the saved value to decide whether to ask.
 * Saving from the editor and saving from the question share one function, which clears the ref on
 * success so that leaving is then free.
 */
import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { HabitConfigurationContent } from '@/components/habits/HabitConfigurationContent';
import { tellNotSaved } from '@/components/habits/tellNotSaved';
import { useHabitTargetOperations } from '@/components/habits/useHabitTargetOperations';
import { getDisplayableMetricName } from '@/data/habit-targets/habitMetricTexts';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { askAboutUnsavedChanges } from '@/navigation/core/askAboutUnsavedChanges';
import type { RouteOf } from '@/navigation/core/routes';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';

/**
 * Kept outside the component so that the hook gets the same object at each render.
 */
const OPTIONS = {};

/** The editor of a habit's target on a screen of its own. It asks before a changed target is lost. */
export function HabitConfigurationScreen() {
  const { metricType } = useRoute<RouteOf<'HabitConfigurationLive'>>().params;
  useNewScreenHeaderStyle(getDisplayableMetricName(metricType));
  const { operations, query } = useHabitTargetOperations(metricType, OPTIONS);
  const { currentValue, onSave } = operations;
  // A ref and not state, as nothing on the screen is drawn from it. undefined means that nothing
  // is unsaved.
  const chosen = useRef<number>(undefined);
  const save = async (target: number) => {
    await onSave(metricType, target);
    // Reached only if onSave succeeds; after a failure the value stays, and the guard asks again.
    chosen.current = undefined;
  };
  const leave = useLeaveGuard({
    // With 7000 saved, a chosen 7250 asks, while going back to 7000 does not.
    mustAsk: () =>
      currentValue !== undefined && chosen.current !== undefined && chosen.current !== currentValue,
    ask: (goOn) =>
      askAboutUnsavedChanges({
        changes: 'unsaved changes to your target',
        onDiscard: goOn,
        // goOn runs only after a successful save. The error handler stands beside it in the same
        // then, so a failed save is told and the screen stays.
        onSave: () =>
          void save(chosen.current ?? 0).then(goOn, (error) => {
            sendErrorReport(error, 'HabitConfigurationScreen.save');
            tellNotSaved();
          }),
      }),
  });
  return (
    <Loaded failure="Your habits could not be loaded" of={query}>
      {() => (
        <HabitConfigurationContent
          allowRemove={false}
          metricType={metricType}
          onGoalValueChange={(value) => (chosen.current = value)}
          onNavigateBack={leave}
          operations={{ ...operations, onSave: (_, target) => save(target) }}
        />
      )}
    </Loaded>
  );
}
