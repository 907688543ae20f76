const BEGIN_OF_INPUT = 'got invalid value';

/** The text of a failure, for the logs. The backend quotes what it refuses, and that is the member's: it is cut off. */
export function failureText(failure: unknown): string {
  const [text = ''] = String(failure).split(BEGIN_OF_INPUT);
  return text.trimEnd();
}
