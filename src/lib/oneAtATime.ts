/** Runs never overlap. Whoever calls during a run waits for it and shares the next one with all who wait. */
export function oneAtATime<R>(run: () => Promise<R>): () => Promise<R> {
  let running: Promise<unknown> | undefined;
  let next: Promise<R> | undefined;

  const start = (): Promise<R> => {
    next = undefined;
    const started = run();
    const ended = started.then(
      () => undefined,
      () => undefined,
    );
    running = ended;
    void ended.then(() => {
      if (running === ended) running = undefined;
    });
    return started;
  };
  return () => (running ? (next ??= running.then(start)) : start());
}
