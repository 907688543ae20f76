/*
 * Shows the member's sleep sources in their order of priority and stores a new order after each
 * drag. The outer component loads the list and leaves waiting, failure and retry to Loaded; the
 * inner one gets the sources only once they are there. A move is reported as two positions, turned
 * into a reordered list and sent to the mutation, with a toast if that fails.
 */
import {
  type SleepSource,
  useUpdateUserSleepPrioritiesMutation,
  useUserSleepSourcePriorities,
} from '@/data/sleep/sleepSources';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { moveRow } from '@/design-system/lists/reorder';
import { ReorderableList } from '@/design-system/lists/ReorderableList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { toastIfFails } from '@/design-system/toast/toastIfFails';
import { Callout } from '@/design-system/typography/Callout';

/** Which app or device counts for a night that several have recorded. */
export function SleepSourcesScreen() {
  useNewScreenHeaderStyle('Sleep Sources');
  return (
    <Loaded
      buttonId="SleepSources.retry"
      failure="Your sleep sources could not be loaded"
      of={useUserSleepSourcePriorities()}>
      {(sources) => <SleepSources sources={sources} />}
    </Loaded>
  );
}

/**
 * Keeps no copy of the order in state: the rows are derived from the sources on each render, with
 * bundleId as their identity, so two sources must not share one.
 */
function SleepSources({ sources }: { sources: SleepSource[] }) {
  const styles = createStyles(useTheme());
  const { mutateAsync } = useUpdateUserSleepPrioritiesMutation();
  // Takes the whole list in its new order, not just the row that moved.
  const save = (order: SleepSource[]) =>
    toastIfFails(mutateAsync(order), 'Error saving the order. Please try again later.');
  // Stands below the hooks, since React needs the same hooks to run whether or not the list is
  // empty.
  if (!sources.length)
    return (
      <ScreenNotice
        message="Once an app or a device has recorded a night, it is listed here."
        title="No sleep sources yet"
      />
    );
  return (
    <TideraScrollView contentContainerStyle={styles.content}>
      <Callout color="secondary">
        When several sources have recorded the same night, the one that stands highest counts. Drag them into
        your order.
      </Callout>
      <ReorderableList
        onMove={(from, to) => save(moveRow(sources, from, to))}
        rows={sources.map(({ bundleId, displayName }) => ({ id: bundleId, title: displayName }))}
      />
    </TideraScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ content: { ...pagePadding, gap: spacing.m } }));
