const LONGEST_LABEL = 24;
const MOST_WORDS = 3;
const PLAIN_WORDS = /^[a-z][a-z'’ -]*$/;
const NOTHING = ['', 'none', 'nothing', 'no symptoms', 'nothing to report'];
const UNNAMED = 'something else';

const fits = (label: string) =>
  label.length <= LONGEST_LABEL && label.split(' ').length <= MOST_WORDS && PLAIN_WORDS.test(label);

/** The symptoms within a sentence: "nausea, fatigue, and something else". Null when there are none. */
export function getSymptomPhrase(labels: readonly string[]): string | null {
  const symptoms = labels
    .map((label) => label.replaceAll(/\s+/g, ' ').trim().toLowerCase())
    .filter((label) => !NOTHING.includes(label));
  if (!symptoms.length) return null;
  const names = symptoms.filter(fits).map((label) => (label === 'other' ? UNNAMED : label));
  // A symptom that cannot be named is still none to be glad about.
  const last = names.at(-1) ?? UNNAMED;
  if (names.length < 3) return names.join(' and ') || last;
  return `${names.slice(0, -1).join(', ')}, and ${last}`;
}
