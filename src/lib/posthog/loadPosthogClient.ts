/** The client is not part of the first download: the first screen does without it. */
export const loadPosthogClient = async () => (await import('./PosthogClient')).PosthogClient;
