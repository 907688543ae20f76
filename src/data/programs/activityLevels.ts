/** How much the member moves. The ids are what the backend keeps. */
export const ACTIVITY_LEVELS = [
  {
    id: 'sedentary',
    title: 'Sedentary',
    description: 'Sitting most of the day. Minimal movement.',
    icon: '🖥️',
  },
  {
    id: 'lightly_active',
    title: 'Lightly active',
    description: 'Mostly sedentary. Some light walking.',
    icon: '🧍🏽',
  },
  {
    id: 'moderately_active',
    title: 'Moderately Active',
    description: 'Walking often throughout the day.',
    icon: '🚶‍♂️',
  },
  {
    id: 'very_active',
    title: 'Very Active',
    description: 'Active and walking for most of the day.',
    icon: '🏃🏽',
  },
  {
    id: 'extra_active',
    title: 'Extra Active',
    description: 'Manual labor or highly active job.',
    icon: '👷🏽',
  },
] as const;

export type ActivityLevel = (typeof ACTIVITY_LEVELS)[number];

export const getActivityLevelById = (id?: string | null): ActivityLevel | undefined =>
  ACTIVITY_LEVELS.find((level) => level.id === id);

/** An id that the app does not know stands for itself. */
export const getActivityLevelTitle = (id: string): string => getActivityLevelById(id)?.title ?? id;
