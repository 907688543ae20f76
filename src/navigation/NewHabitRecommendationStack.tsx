/*
 * Joins three screens into one stack that starts at `RecapAndRemoveHabit`. The provider stands
 * around the stack and not in a screen, so it stays in place while the member moves between the
 * steps and goes when the window closes.
 */
import type { NewHabitRoutes } from '@/navigation/core/routes';
import { ConfigureNewHabit } from '@/screens/new-habit-recommendation/ConfigureNewHabit';
import { NewHabitProvider } from '@/screens/new-habit-recommendation/NewHabitProvider';
import { RecapAndRemoveHabit } from '@/screens/new-habit-recommendation/RecapAndRemoveHabit';
import { ReviewAndConfirm } from '@/screens/new-habit-recommendation/ReviewAndConfirm';

import type { Screens } from './Screens';
import { stackOf } from './stackOf';

const routes: Screens<NewHabitRoutes> = {
  RecapAndRemoveHabit: { getComponent: () => RecapAndRemoveHabit },
  ConfigureNewHabit: { getComponent: () => ConfigureNewHabit },
  ReviewAndConfirm: { getComponent: () => ReviewAndConfirm },
};
/**
 * Made once, outside the component: a stack made during render would be a new component type each
 * time and would lose its place.
 */
const Stack = stackOf('RecapAndRemoveHabit', () => routes);

/** The window in which a recommended habit takes the place of another. */
export const NewHabitRecommendationStack = () => (
  <NewHabitProvider>
    <Stack />
  </NewHabitProvider>
);
