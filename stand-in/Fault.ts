/** What shall go wrong with the operation `on`: the next time only, or as often as `times` says. */
export interface Fault {
  /** The operation's name; "*" means every one. */
  on: string;
  times?: number;
  /** Refuse with this code. */
  code?: string;
  /** Answer with this status and, without a code, with a page of HTML, as a gateway does. */
  status?: number;
  /** Cut the connection, as without network. */
  offline?: boolean;
  delayMs?: number;
  /** Do the work first, so that only its answer is late, refused or lost. */
  afterWork?: boolean;
  /** Cut the connection after so many pieces of an answer that comes in pieces. */
  cutAfter?: number;
  /** The assistant breaks down with the line, and keeps nothing of its answer. Else it goes on by itself. */
  breaksDown?: boolean;
  /** Keep a photo under another key than the one that the app proposes. */
  otherKey?: boolean;
  /** Let it take so long until a changed log counts in the day's sums. */
  sumsMs?: number;
  /** Let the analysis of a meal take so long. */
  analysisMs?: number;
  /** Let the analysis of a meal fail for this reason. */
  analysisFails?: string;
}
