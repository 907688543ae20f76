import { replaceEqualDeep } from '@tanstack/react-query';

import {
  dataFetchHasError,
  dataFetchIsLoading,
  type DataFetchState,
  dataFetchSucceededWithValue,
} from '@/data/dataFetchState';
import { logger } from '@/lib/instrumentation/logger';

const FRESH_MS = 60_000;

/** A list that only the backend holds, kept in memory so that it is there when meal logging opens. */
export class UserFoodsCache<Item> {
  private lastFetchTime: number | null = null;
  private inFlightPromise: Promise<void> | null = null;
  /** A load writes only if nobody has changed or forgotten the list meanwhile. */
  private fetchGeneration = 0;
  private result: DataFetchState<Item[]> = dataFetchIsLoading();
  private readonly listeners = new Set<() => void>();

  constructor(
    /** Asks the backend and leaves the list as it is. */
    readonly read: () => Promise<Item[]>,
    private readonly texts: { log: string; error: string },
  ) {}

  hasFreshData(): boolean {
    const { lastFetchTime, result } = this;
    return lastFetchTime !== null && !!result.value && Date.now() - lastFetchTime < FRESH_MS;
  }

  getResult = (): DataFetchState<Item[]> => this.result;

  /** Calls the listener at each change of the result, until the function that it gives is called. */
  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private show(result: DataFetchState<Item[]>): void {
    this.result = result;
    this.listeners.forEach((listener) => listener());
  }

  /** Starts a load for later, unless there is no need. */
  prefetch(): void {
    if (!this.hasFreshData() && !this.inFlightPromise) void this.load();
  }

  /** It never fails: `getResult` tells what came of it. Whoever asks during a load waits for that one. */
  async load(force = false): Promise<void> {
    if (!force && this.hasFreshData()) return;
    if (this.inFlightPromise) return this.inFlightPromise;
    const loading = this.fetchData();
    this.inFlightPromise = loading;
    await loading;
    if (this.inFlightPromise === loading) this.inFlightPromise = null;
  }

  async fetchData(): Promise<void> {
    const generation = this.fetchGeneration;
    this.show(dataFetchIsLoading(this.result.value));
    try {
      const items = await this.read();
      if (generation !== this.fetchGeneration) return;
      this.lastFetchTime = Date.now();
      this.show(dataFetchSucceededWithValue(replaceEqualDeep(this.result.value, items)));
    } catch (error) {
      if (generation !== this.fetchGeneration) return;
      logger.error(this.texts.log, { error });
      // What is only old stays. A list that has been changed since then would be wrong.
      const known = this.lastFetchTime === null ? null : this.result.value;
      this.show(dataFetchHasError(this.texts.error + (error instanceof Error ? error.message : ''), known));
    }
  }

  /** The next load asks the backend. Until it ends the present list stays. */
  invalidateCache(): void {
    this.lastFetchTime = null;
    this.fetchGeneration += 1;
    this.inFlightPromise = null;
  }

  /** What the backend has now; null when that cannot be told. */
  async reload(): Promise<Item[] | null> {
    this.invalidateCache();
    await this.load();
    return this.result.isLoading ? null : this.result.value;
  }

  reset(): void {
    this.invalidateCache();
    this.show(dataFetchIsLoading());
  }
}
