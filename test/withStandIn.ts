import { startStandIn, type StandInOptions } from '../stand-in/startStandIn';

type StandIn = Awaited<ReturnType<typeof startStandIn>>;

declare global {
  /** Node's own fetch, where a preset has put another in its place. */
  var nodeFetch: typeof fetch | undefined;
}
const realFetch = globalThis.nodeFetch ?? globalThis.fetch;

/** Gives a test file a stand-in of its own; whatever the app asks of the outside world goes there. */
export function withStandIn(options?: StandInOptions): () => StandIn {
  let standIn: StandIn;
  beforeAll(async () => {
    standIn = await startStandIn(options);
    globalThis.fetch = async (input, init) => {
      const { pathname, search } = new URL(input instanceof Request ? input.url : input);
      const answer = await realFetch(standIn.url + pathname + search, init);
      // Node's own objects do not count as plain ones here, so that equal answers would never look equal.
      answer.json = async () => JSON.parse(await answer.text());
      return answer;
    };
  });
  afterEach(() => standIn.heal());
  afterAll(() => standIn.close());
  return () => standIn;
}
