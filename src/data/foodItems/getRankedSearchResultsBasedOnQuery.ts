/**
 * Scores each name against the typed text, ignoring case, and sorts by the score. Nothing is
 * filtered out: names without a match score 0 and come last, and equal scores keep their given
 * order because the sort is stable.
 */
const SAME_NAME = 10_000;
const SAME_WORD = 1000;

const pluralOf = (word: string) => (word.endsWith('s') ? word : `${word}s`);

/**
 * For "egg" the name "egg" gets 10000, "eggs" 1002, "eggnog" 2 and "scrambled egg" 1.
 */
function scoreOf(name: string, query: string, words: string[]): number {
  if (name === query) return SAME_NAME;
  const points = words.map((word) => {
    const whole = name === word || name === pluralOf(word) ? SAME_WORD : 0;
    if (name.startsWith(word)) return whole + 2;
    return name.includes(word) ? 1 : 0;
  });
  return points.reduce((sum, point) => sum + point, 0);
}

/** The member's own foods, those that are called most like the query first. */
export function getRankedSearchResultsBasedOnQuery<Item extends { name: string }>(
  typed: string,
  items: readonly Item[],
): Item[] {
  // A copy, so that the caller never gets its own array back.
  if (!typed) return [...items];
  const query = typed.toLowerCase();
  const words = query.split(/[\s,.]+/).filter(Boolean);
  return items
    .map((item) => ({ item, score: scoreOf(item.name.toLowerCase(), query, words) }))
    .sort((a, b) => b.score - a.score)
    .map(({ item }) => item);
}
