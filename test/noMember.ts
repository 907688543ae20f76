/** What screens read of the member while there is none. */
export const noMember = {
  me: null,
  backendError: null,
  clearBackendError: () => {},
  refetchMe: async () => {},
  isFetched: true,
};
