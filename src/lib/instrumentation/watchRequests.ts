import { configuration } from '@/platform/configuration';

interface RequestFacts {
  /** Which service was asked. What follows its address can tell what a member looks for. */
  url: string;
  method: string;
  /** Nothing when no answer came. */
  status?: number;
  duration: number;
}

const { DATADOG_URL, ...others } = configuration;
const SERVICES = Object.values(others)
  .filter((value) => value !== undefined && /^https?:/.test(value))
  .sort((a = '', b = '') => b.length - a.length);

/** Hears how long each request to the app's own services took, and how it ended. */
export function watchRequests(hear: (facts: RequestFacts) => void): void {
  const ask = globalThis.fetch.bind(globalThis);
  globalThis.fetch = async (input, init) => {
    const address = input instanceof Request ? input.url : String(input);
    const isOwn = DATADOG_URL && address.startsWith(DATADOG_URL);
    const url = isOwn ? undefined : SERVICES.find((known = '') => address.startsWith(known));
    if (!url) return ask(input, init);

    const start = performance.now();
    const end = (status?: number) =>
      hear({ url, method: init?.method ?? 'GET', status, duration: performance.now() - start });
    try {
      const answer = await ask(input, init);
      end(answer.status);
      return answer;
    } catch (error) {
      end();
      throw error;
    }
  };
}
