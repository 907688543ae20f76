export const tracer = {
  /** Gives the same function. Its runs are not timed. */
  wrap: <F extends (...input: never[]) => Promise<unknown>>(_name: string, run: F): F => run,
};
