const LONGEST_LABEL = 24;
const MOST_WORDS = 3;
const PLAIN_WORDS = /^[A-Za-z][A-Za-z'’ -]*$/;
const NOTHING = ['none', 'nothing', 'no symptoms', 'nothing to report'];

/** The symptoms within a sentence: "nausea, fatigue, and something else". Null when there is none to name. */
export function getSymptomPhrase(labels: readonly string[]): string | null {
  const names = labels
    .map((label) => label.replaceAll(/\s+/g, ' ').trim())
    .filter(
      (label) =>
        label.length <= LONGEST_LABEL && label.split(' ').length <= MOST_WORDS && PLAIN_WORDS.test(label),
    )
    .map((label) => label.toLowerCase())
    .filter((label) => !NOTHING.includes(label))
    .map((label) => (label === 'other' ? 'something else' : label));
  const last = names.at(-1);
  if (!last) return null;
  if (names.length < 3) return names.join(' and ');
  return `${names.slice(0, -1).join(', ')}, and ${last}`;
}
