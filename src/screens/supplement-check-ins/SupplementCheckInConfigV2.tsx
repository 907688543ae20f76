/*
 * Walks through the chosen supplements one screen at a time, with the ids and the current position
 * carried in the route params. The form gets the store entry of the current id, and submitting
 * opens the same screen for the next id or, after the last, the review. Nothing is sent to the
 * backend from here by the submit button; it reports the step and moves on.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { CheckInConfigForm } from '@/components/check-ins/CheckInConfigForm';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { getTimeOfDay } from '@/data/check-ins/checkInSchedules';
import { useCheckInConfigInit } from '@/data/check-ins/useCheckInConfigInit';
import { useCheckInConfig } from '@/data/check-ins/useCheckInConfigStore';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation, SupplementCheckInsRoutes } from '@/navigation/core/routes';

import { StoreNotReady } from './_components/StoreNotReady';

/** When one of the chosen supplements is due. What is changed is saved after the review. */
export function SupplementCheckInConfigV2() {
  const navigation = useNavigation<ScreenNavigation>();
  const { configId, currentIndex, isEditing, selectedIds } =
    useRoute<RouteProp<SupplementCheckInsRoutes, 'SupplementCheckInConfigV2'>>().params;
  const store = useCheckInConfigInit();
  // Both hooks must run before the early return below, as React needs the same hooks in the same
  // order on each render.
  const entry = useCheckInConfig(configId);
  if (!entry) return <StoreNotReady store={store} title="Configure" />;

  // Undefined past the end of the list, which marks the last step: with three ids, index 2 reads
  // selectedIds[3].
  const nextId = selectedIds[currentIndex + 1];
  // The kind is preferred in the reported events, with the name as the fallback when there is no
  // kind.
  const supplement = entry.subType ?? entry.name;
  const report = (event: string, facts: Record<string, unknown>) =>
    posthogCapture(`Supplement Onboarding - ${event}`, { supplement, ...facts });
  const goOn = () => {
    report('Config Completed', {
      stepIndex: currentIndex,
      totalSteps: selectedIds.length,
      schedule: getTimeOfDay(entry.schedules),
    });
    // Push adds a further screen of the same name, so going back leads to the previous supplement.
    // The list is passed along unchanged and just the index moves.
    if (nextId)
      navigation.push('SupplementCheckInConfigV2', {
        configId: nextId,
        selectedIds,
        currentIndex: currentIndex + 1,
      });
    // Whoever came from the review goes back to it.
    else navigation.navigate('SupplementCheckInsReviewV2', undefined, { pop: true });
  };
  // Used when no id follows. The review opens this screen with a single id, so an edit shows this
  // title at once.
  const lastTitle = isEditing ? 'Confirm' : 'Review';
  return (
    <TaskScreen
      submitTitle={nextId ? 'Next' : lastTitle}
      onSubmit={goOn}
      title={
        isEditing ? 'Check-in Configuration' : `Configure (${currentIndex + 1} of ${selectedIds.length})`
      }>
      <CheckInConfigForm
        entry={entry}
        onEnabledToggle={(_, enabled) => report('Config Toggle', { enabled })}
        onScheduleChange={(_, schedule) => report('Schedule Changed', { schedule })}
      />
    </TaskScreen>
  );
}
