/** The keys of all that the query cache holds about habits; each begins with `all`. */
export const habitTargetKeys = {
  all: ['habits'],
  /** Both lists of the day. */
  targetsOfDay: (date: string) => ['habits', 'targets', date],
  targets: (date: string, includeAll = false) => ['habits', 'targets', date, includeAll ? 'all' : 'top3'],
  recommendations: () => ['habits', 'recommendations'],
  history: () => ['habits', 'history'],
  /** Of every day. */
  weeklyProgress: () => ['habits', 'progress'],
  weeklyProgressForDay: (date: string) => ['habits', 'progress', date, 'weekly'],
  daysOfWeekUntil: (date: string, metrics: readonly string[]) => [
    'habits',
    'progress',
    date,
    'daily',
    ...metrics,
  ],
};

/** What is kept under it follows the habits, too. */
export const TARGETS_QUERY_KEY = ['targets'];

/** Shared by all writes of habits. */
export const HABIT_MUTATION_KEY = ['habits', 'mutation'];
