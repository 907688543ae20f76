/*
 * Sorts the member's present habits by the draft into those that go on in the background and those
 * that end, and shows each group under its own title.
 */
import { sortFormerHabits } from '@/data/habit-targets/habits-config-draft/formerHabits';
import { useHabitsConfigDraftStore } from '@/data/habit-targets/habits-config-draft/store';
import { useHabits } from '@/data/habit-targets/useHabits';
import { Loaded } from '@/design-system/layout/Loaded';

import { ReviewedHabits } from './ReviewedHabits';

/** What becomes of the habits that the member has. */
export function FormerHabits() {
  const query = useHabits({ includeAll: true });
  const draft = useHabitsConfigDraftStore(({ _draft }) => _draft);
  // Without a draft there is nothing to sort by. The check stands after the hooks, since they have
  // to run in the same order on every render.
  if (!draft) return null;
  return (
    <Loaded failure="Your habits could not be loaded" isSmall of={query}>
      {(habits) => {
        // Sorted anew on each render, so a change in the draft or in the loaded habits shows here
        // at once.
        const { kept, ended } = sortFormerHabits(habits, draft);
        return (
          <>
            <ReviewedHabits habits={kept} title="Tracked in the Background" />
            <ReviewedHabits habits={ended} title="No Longer Tracked" />
          </>
        );
      }}
    </Loaded>
  );
}
