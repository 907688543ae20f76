import type { watchUncaughtErrors as Watch } from './uncaughtErrors';

export const watchUncaughtErrors: typeof Watch = (report) => {
  // Without an error it is a notice of the browser's own, such as of a layout that took two rounds.
  window.addEventListener('error', ({ error }) => error && void report(error, false));
  window.addEventListener('unhandledrejection', ({ reason }) => void report(reason, false));
};
