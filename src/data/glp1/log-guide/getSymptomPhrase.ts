const LONGEST_LABEL = 24;
const MOST_WORDS = 3;
const PLAIN_WORDS = /^[a-z][a-z'’ -]*$/;
const NOTHING = ['', 'none', 'nothing', 'no symptoms', 'nothing to report'];

/** A symptom within a sentence. One that does not fit into it is not named, but never passed over. */
function nameOf(label: string): string {
  const fits =
    label.length <= LONGEST_LABEL && label.split(' ').length <= MOST_WORDS && PLAIN_WORDS.test(label);
  return fits && label !== 'other' ? label : 'something else';
}

/** "nausea, fatigue, and something else". Null when there are no symptoms. */
export function getSymptomPhrase(labels: readonly string[]): string | null {
  const symptoms = labels
    .map((label) => label.replaceAll(/\s+/g, ' ').trim().toLowerCase())
    .filter((label) => !NOTHING.includes(label));
  const names = [...new Set(symptoms.map(nameOf))];
  const last = names.at(-1);
  if (!last) return null;
  if (names.length < 3) return names.join(' and ');
  return `${names.slice(0, -1).join(', ')}, and ${last}`;
}
