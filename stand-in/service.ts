import type { IncomingHttpHeaders } from 'node:http';

import type { Fault } from './faults';

export interface Call {
  method: string;
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Buffer;
}

export interface Answer {
  status?: number;
  type?: string;
  /** Bytes or text go out as they are, anything else as JSON. */
  body?: unknown;
}

export interface Asked {
  name: string;
  variables?: unknown;
  answer: (fault?: Fault) => Answer | Promise<Answer>;
  /** How this service says no. */
  refuse?: (code: string) => Answer;
}

/** One outside service. It names what it is asked for, or gives nothing when the address belongs to another. */
export type Service = (call: Call) => Asked | undefined;
