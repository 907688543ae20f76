const LONG_MS = 500;

/** Hears of work that has held up the app for half a second or more. */
export function watchLongTasks(hear: (duration: number) => void): void {
  if (typeof PerformanceObserver === 'undefined') return;
  const observer = new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) if (duration >= LONG_MS) hear(duration);
  });
  observer.observe({ type: 'longtask', buffered: true });
}
