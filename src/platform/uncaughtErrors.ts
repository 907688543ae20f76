/** What enables it is part of the phone's JavaScript engine. */
interface Engine {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
}

/** Hears of each error that nothing has caught. One that ends the app does so once its report is out. */
export function watchUncaughtErrors(report: (error: unknown, endsApp: boolean) => Promise<void>): void {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error: unknown, isFatal = false) => {
    const endsApp = isFatal && !__DEV__;
    const reported = report(error, endsApp);
    if (endsApp) void reported.finally(() => handle(error, isFatal));
    else handle(error, isFatal);
  });
  const engine: Engine | null = HermesInternal;
  engine?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => {
      void report(reason, false);
      // This takes the place of React Native's own notice for developers.
      if (__DEV__) console.error(reason);
    },
  });
}
