export type LogLevel = 'debug' | 'info' | 'warn' | 'error';
export type LogContext = Record<string, unknown>;

/** All that the app tells the monitoring service. */
export interface MonitoringSender {
  log(level: LogLevel, message: string, context: LogContext): void;
  reportError(message: string, stack: string): void;
  recordAction(name: string, context: LogContext): void;
  /** Which value of a feature flag the member has. */
  recordFlag(key: string, value: string | boolean): void;
  /** The member has moved to that screen. */
  recordView(name: string): void;
  /** How long an operation took, and how it ended. */
  recordSpan(operation: string, context: LogContext): void;
  /** Nobody without an id. */
  setUser(id?: string): void;
}

const ignore = () => {};

/** Takes everything and does nothing. */
export const silentSender: MonitoringSender = {
  log: ignore,
  reportError: ignore,
  recordAction: ignore,
  recordFlag: ignore,
  recordView: ignore,
  recordSpan: ignore,
  setUser: ignore,
};

const MOST_KEPT = 200;

let sender: MonitoringSender | undefined;
let session: string | undefined;
let kept: ((to: MonitoringSender) => void)[] = [];

/** What comes before the sender is ready is kept for it, the newest calls at the most. */
function send(call: (to: MonitoringSender) => void): void {
  if (sender) return call(sender);
  kept.push(call);
  if (kept.length > MOST_KEPT) kept.shift();
}

interface Monitoring extends MonitoringSender {
  /** The session names all that one run of the app sends. */
  setSender: (next: MonitoringSender, sessionId?: string) => void;
  getSessionId: () => string | undefined;
}

export const monitoring: Monitoring = {
  log: (...record) => send((to) => to.log(...record)),
  reportError: (...record) => send((to) => to.reportError(...record)),
  recordAction: (...record) => send((to) => to.recordAction(...record)),
  recordFlag: (...record) => send((to) => to.recordFlag(...record)),
  recordView: (name) => send((to) => to.recordView(name)),
  recordSpan: (...record) => send((to) => to.recordSpan(...record)),
  setUser: (id) => send((to) => to.setUser(id)),
  getSessionId: () => session,
  setSender(next, sessionId) {
    sender = next;
    session = sessionId;
    const calls = kept;
    kept = [];
    calls.forEach((call) => call(next));
  },
};
