/*
 * Offers the default supplements as a list to tick and turns the ticks into store changes when the
 * member goes on. Ticks live in local state until then, so leaving the screen before that does not
 * touch the store. Going on first brings the enabled flags in line with the ticks, then opens the
 * configuration of the first chosen supplement, or saves at once if none is chosen. Skipping marks
 * the task as skipped and closes it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { useCloseTask } from '@/components/onboarding-tasks/useCloseTask';
import { useCheckInConfigInit } from '@/data/check-ins/useCheckInConfigInit';
import { toggleCheckInEnabled, useCheckInConfigStore } from '@/data/check-ins/useCheckInConfigStore';
import {
  useGetAllDefaultCheckInConfigurations,
  useGetUserCheckInConfiguration,
} from '@/data/check-ins/useCheckInConfigurations';
import { CheckInType, OnboardingTaskInputStatus, OnboardingTaskType } from '@/data/gql/enums';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { StoreNotReady } from './_components/StoreNotReady';
import { SupplementCard } from './_components/SupplementCard';
import { useSaveSupplements } from './_utils/useSaveSupplements';

const report = (event: string, facts?: Record<string, unknown>) =>
  posthogCapture(`Supplement Onboarding - ${event}`, facts);

/** Lets the member pick the supplements that they plan to take. */
export function SupplementCheckInsV2() {
  const { navigate } = useNavigation();
  const close = useCloseTask();
  const { updateTaskStatus } = useOnboardingTaskActions();
  const store = useCheckInConfigInit();
  // The empty default means that the list has no cards until the query has data.
  const { data: defaults = [] } = useGetAllDefaultCheckInConfigurations();
  const { data: configured } = useGetUserCheckInConfiguration();
  const { isSaving, save } = useSaveSupplements('SupplementCheckInsV2');
  // Undefined until the first toggle. That differs from an empty set, which means that the member
  // has unticked everything.
  const [chosen, setChosen] = useState<ReadonlySet<string>>();
  // Waits for the member's configuration as well as the store, since the first selection is
  // derived from it and would otherwise start out empty.
  if (!store.isInitialized || !configured) return <StoreNotReady store={store} title="Supplements" />;

  const supplements = defaults.filter(({ checkIn }) => checkIn.type === CheckInType.Supplement);
  // Until something is toggled, the selection follows what the member already has configured.
  const selected = chosen ?? new Set(configured.map(({ checkIn }) => checkIn.id));
  const toggle = (id: string, supplement: string | null) => {
    const isSelected = !selected.has(id);
    report('Supplement Toggled', { supplement, selected: isSelected });
    // Builds a new set, because React would not see a change made inside the old one. With A and B
    // configured, pressing C gives A, B, C; pressing A after that gives B, C.
    setChosen(new Set(isSelected ? [...selected, id] : [...selected].filter((other) => other !== id)));
  };
  // Ticks made before skipping are dropped, as they have not reached the store.
  const skip = () => {
    report('Skipped');
    updateTaskStatus(OnboardingTaskType.SupplementCheckIns, OnboardingTaskInputStatus.Skipped);
    close();
  };
  const goOn = () => {
    // Read at the moment of the press, so the comparison below works on the current entries and
    // not on those of the last render.
    const { configs } = useCheckInConfigStore.getState();
    for (const { checkIn } of supplements) {
      const entry = configs.find(({ id }) => id === checkIn.id);
      // Toggles just where the flag and the tick disagree. An enabled entry that is still ticked
      // is left alone, so coming back and going on again does not flip it off. A supplement
      // without a store entry is passed over.
      if (entry && entry.enabled !== selected.has(entry.id)) toggleCheckInEnabled(entry);
    }
    // Filtering the displayed list gives the ids in the order of the cards, not in the order of
    // the presses, and leaves out configured check-ins that are not supplements.
    const taken = supplements.filter(({ checkIn }) => selected.has(checkIn.id));
    const selectedIds = taken.map(({ checkIn }) => checkIn.id);
    const [configId] = selectedIds;
    // With nothing chosen there is nothing to configure or review. The save is still needed, since
    // the loop above may have switched entries off.
    if (!configId) {
      report('No Supplements Selected');
      void save();
      return;
    }
    report('Supplements Selected', {
      supplementCount: taken.length,
      supplements: taken.map(({ checkIn }) => checkIn.subType),
    });
    // Starts at index 0 with the full list; the configuration screen finds its way from there by
    // itself.
    navigate('SupplementCheckInConfigV2', { configId, selectedIds, currentIndex: 0 });
  };
  return (
    <TaskScreen isSubmitDisabled={isSaving} onSkip={skip} onSubmit={goOn} title="Supplements">
      <Body color="secondary">
        Supplements can help support your health goals during the challenge. Select any you plan to take —
        we&apos;ll set up daily check-in reminders so you can stay consistent.
      </Body>
      {supplements.map((config) => (
        <SupplementCard
          config={config}
          isSelected={selected.has(config.checkIn.id)}
          key={config.checkIn.id}
          onToggle={() => toggle(config.checkIn.id, config.checkIn.subType)}
        />
      ))}
      <Footnote color="tertiary">
        You can change your supplement check-ins at any time from your program settings.
      </Footnote>
    </TaskScreen>
  );
}
