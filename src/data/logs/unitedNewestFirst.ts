interface Log {
  id: string;
  timestamp: number;
}

/** The logs of several lists, each once. */
export const unitedNewestFirst = <One extends Log>(...lists: (readonly One[])[]): One[] =>
  [...new Map(lists.flat().map((log) => [log.id, log])).values()].sort(
    (one, other) => other.timestamp - one.timestamp,
  );
