/** The rows from `from` up to `to`, without it. They must be in the order of time. */
export function between<T extends { time: number }>(rows: T[], from: number, to: number): T[] {
  const firstAt = (time: number) => {
    let [low, high] = [0, rows.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if ((rows[middle]?.time ?? Infinity) < time) low = middle + 1;
      else high = middle;
    }
    return low;
  };
  return rows.slice(firstAt(from), firstAt(to));
}
