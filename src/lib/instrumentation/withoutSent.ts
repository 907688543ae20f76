const valuesIn = (sent: unknown): string[] => {
  if (typeof sent === 'string' || typeof sent === 'number') return [String(sent).trim()];
  return typeof sent === 'object' && sent ? Object.values(sent).flatMap(valuesIn) : [];
};
const escaped = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Cuts out of a refusal what it repeats of the request: errors go to the logs, and a request holds what members enter. */
export function withoutSent(message: string, sent: unknown): string {
  const forms = valuesIn(sent).flatMap((value) => [value, JSON.stringify(value).slice(1, -1)]);
  // Photos are sent as text too, and would make a pattern that no engine takes.
  const values = new Set(forms.filter((form) => form && message.includes(form)));
  if (!values.size) return message;
  const longestFirst = [...values].sort((a, b) => b.length - a.length).map(escaped);
  return message.replace(new RegExp(`(?<!\\w)(?:${longestFirst.join('|')})(?!\\w)`, 'g'), '…');
}
