import type { Answer } from './service';

/** What shall go wrong with the operation `on`: the next time only, or as often as `times` says. */
export interface Fault {
  on: string;
  times?: number;
  /** Refuse with this code. */
  code?: string;
  status?: number;
  /** Cut the connection, as without network. */
  offline?: boolean;
  delayMs?: number;
}

export function createFaults() {
  let faults: (Fault & { times: number })[] = [];
  return {
    fail: (fault: Fault) => void faults.push({ times: 1, ...fault }),
    heal: () => void (faults = []),
    take: (operation: string): Fault | undefined => {
      const fault = faults.find(({ on, times }) => on === operation && times > 0);
      if (fault) fault.times--;
      return fault;
    },
  };
}

/** The refusal in the form of the backend and of the user pool at once; nothing when the fault only delays. */
export function refusal({ code, status }: Fault): Answer | undefined {
  if (!code && !status) return undefined;
  return { status, body: { errors: [{ message: code, extensions: { code } }], __type: code, message: code } };
}
