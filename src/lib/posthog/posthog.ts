import { analyticsStore } from './analyticsStore';
import type { PosthogClient } from './PosthogClient';

type Properties = Record<string, unknown>;
type Call = (to: PosthogClient) => void;

let client: PosthogClient | undefined;
/** What happens before it is known whether the member allows analytics: the app has opened by then. */
let waiting: Call[] | undefined = [];

/** The analytics service. It gets nothing of a member who has switched it off. */
export const posthog = {
  capture(event: string, properties?: Properties, options?: Properties): void {
    const call: Call = (to) => to.capture(event, properties, options);
    if (client) call(client);
    else waiting?.push(call);
  },
  /** Forgets who the member is, also one who has switched analytics off by now. */
  reset(): void {
    waiting = [];
    if (client) client.reset();
    else analyticsStore.clearAll();
  },
  /** One client serves all members of a run. */
  getClient: () => client,
  /** Analytics are allowed and go there from now on. */
  setClient(next: PosthogClient): void {
    client = next;
    waiting?.forEach((call) => call(next));
    waiting = undefined;
  },
  /** Analytics are switched off. */
  dropWaiting: (): void => void (waiting = undefined),
};
