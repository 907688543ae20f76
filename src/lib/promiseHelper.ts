export const delay = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

/** Calls the function and waits that long, whatever the function still does. */
export function runAndWait(run: () => unknown, ms: number): Promise<void> {
  run();
  return delay(ms);
}

/** Rejects with the reason when the promise takes longer. The promise itself runs on. */
export function withTimeout<T>(promise: Promise<T>, ms: number, reason: string | Error): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(typeof reason === 'string' ? new Error(reason) : reason), ms);
  });
  return Promise.race([promise, timeout]).finally(() => clearTimeout(timer));
}
