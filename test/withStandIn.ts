import { startStandIn, type StandInOptions } from '../stand-in/startStandIn';

type StandIn = Awaited<ReturnType<typeof startStandIn>>;

declare const nodeFetch: typeof fetch;

/** Gives a test file a stand-in of its own; whatever the app asks of the outside world goes there. */
export function withStandIn(options?: StandInOptions): () => StandIn {
  let standIn: StandIn;
  beforeAll(async () => {
    standIn = await startStandIn(options);
    globalThis.fetch = (input, init) => {
      const { pathname, search } = new URL(input instanceof Request ? input.url : input);
      return nodeFetch(standIn.url + pathname + search, init);
    };
  });
  afterEach(() => standIn.heal());
  afterAll(() => standIn.close());
  return () => standIn;
}
