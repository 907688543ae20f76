const FEWEST_CHARACTERS = 2;

/**
 * How badly the pattern matches the best part of a text: 0 when the text contains it, towards 1 the more of its
 * characters are wrong, missing or too many. One character alone matches nothing.
 */
export function differenceWithin(text: string, pattern: string): number {
  if (pattern.length < FEWEST_CHARACTERS) return 1;
  // The fewest changes that turn each beginning of the pattern into a part of the text that ends here.
  let changes = Array.from({ length: pattern.length + 1 }, (_, length) => length);
  let fewest = pattern.length;
  for (const character of text) {
    const next = [0];
    for (let i = 0; i < pattern.length; i++) {
      const kept = changes[i]! + (pattern[i] === character ? 0 : 1);
      next.push(Math.min(kept, changes[i + 1]! + 1, next[i]! + 1));
    }
    changes = next;
    fewest = Math.min(fewest, changes[pattern.length]!);
  }
  return fewest / pattern.length;
}
