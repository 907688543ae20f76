import type { Asker } from '../backend';
import type { Facts } from './facts';
import type { ToolCall } from './tools';

export interface Question {
  text: string;
  facts: Facts;
  asker: Asker;
  /** The log that the member has before them. */
  logId?: string;
}

/** Text to write, or something to look up or do in between. */
export type Piece = string | ToolCall;
