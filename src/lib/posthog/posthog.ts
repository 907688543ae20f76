import { analyticsStore } from './analyticsStore';
import type { PosthogClient } from './PosthogClient';

type Properties = Record<string, unknown>;
type Call = (to: PosthogClient) => void;

/** One client serves all members of a run. */
let client: PosthogClient | undefined;
let isOpen = false;
/** What happens before it is known whether the member allows analytics: the app has opened by then. */
let waiting: Call[] | undefined = [];

/** The analytics service. It gets nothing of a member who has switched it off. */
export const posthog = {
  capture(event: string, properties?: Properties, options?: Properties): void {
    const call: Call = (to) => to.capture(event, properties, options);
    if (client && isOpen) call(client);
    else waiting?.push(call);
  },
  /** A member comes: nobody knows yet whether they allow it. */
  wait(): void {
    isOpen = false;
    waiting ??= [];
  },
  /** Forgets who the member is, also one who has switched analytics off by now. */
  reset(): void {
    isOpen = false;
    waiting = [];
    if (client) client.reset();
    else analyticsStore.clearAll();
  },
  getClient: () => client,
  /** Analytics are allowed and go there from now on. */
  setClient(next: PosthogClient): void {
    client = next;
    isOpen = true;
    waiting?.forEach((call) => call(next));
    waiting = undefined;
  },
  /** Analytics are switched off. */
  dropWaiting: (): void => void (waiting = undefined),
};
