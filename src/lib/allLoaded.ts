interface LoadState {
  isPending: boolean;
  isLoadingError: boolean;
  refetch: () => unknown;
}

/** How far answers are that are shown together. Trying again asks for those that have failed. */
export function allLoaded(...answers: readonly LoadState[]): LoadState {
  const failed = answers.filter(({ isLoadingError }) => isLoadingError);
  return {
    isPending: !failed.length && answers.some(({ isPending }) => isPending),
    isLoadingError: failed.length > 0,
    refetch: () => failed.forEach(({ refetch }) => void refetch()),
  };
}
