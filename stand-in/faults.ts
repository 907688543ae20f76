/*
 * Holds the faults that operations shall run into and shapes what is sent in their place. fail
 * adds a fault, take hands it to a matching operation and uses it up by one, and refusal turns it
 * into an answer.
 */
import type { Fault } from './Fault';
import type { Answer, Asked } from './service';

export function createFaults() {
  let faults: (Fault & { times: number })[] = [];
  return {
    // The spread comes second, so a fault may bring its own count; without one it strikes once.
    fail: (fault: Fault) => void faults.push({ times: 1, ...fault }),
    heal: () => void (faults = []),
    take: (operation: string): Fault | undefined => {
      // The oldest match with uses left goes first. Spent faults stay in the list and are passed
      // over.
      const fault = faults.find(({ on, times }) => (on === operation || on === '*') && times > 0);
      if (fault) fault.times--;
      return fault;
    },
  };
}

/** What the app gets in place of the answer; nothing when the fault only delays. */
export function refusal({ code, status }: Fault, { refuse }: Asked): Answer | undefined {
  if (code && refuse) return { ...refuse(code), ...(status && { status }) };
  return status
    ? { status, type: 'text/html', body: `<html><body><h1>${status}</h1></body></html>` }
    : undefined;
}
