import type { IncomingHttpHeaders } from 'node:http';

import type { Fault } from './Fault';
import type { History } from './sample/history';
import type { SampleMember } from './sample/members';
import type { World } from './world';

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
  /** Where the caller shall go instead. */
  location?: string;
  headers?: Record<string, string>;
  /** Bytes or text go out as they are, pieces as they come, anything else as JSON. */
  body?: unknown;
}

export interface Asked {
  /** Under this name it is listed, refused and delayed. Commands of a developer or a test have none. */
  name?: string;
  variables?: unknown;
  answer: (fault?: Fault) => Answer | Promise<Answer>;
  /** How this service says no. */
  refuse?: (code: string) => Answer;
}

/** One outside service. It names what it is asked for, or gives nothing when the address belongs to another. */
export type Service = (call: Call) => Asked | undefined;

/** What a service may use. */
export interface Surroundings {
  world: World;
  now: () => number;
  /** The member who has signed in with this access token. */
  whoHas: (token: string) => SampleMember | undefined;
  historyAt: (member: SampleMember, now: number) => History;
}

/** Every file in services/ exports one. */
export type CreateService = (surroundings: Surroundings) => Service;
