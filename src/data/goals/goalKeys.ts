/** The keys of all that the query cache holds about the goal of the member's program; each begins with `all`. */
export const goalKeys = {
  all: ['goals'],
  measurements: ['goals', 'measurements'],
  activeProgress: ['goals', 'activeProgress'],
};
