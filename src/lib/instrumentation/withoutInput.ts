const BEGIN_OF_INPUT = 'got invalid value';

/** The backend quotes what it refuses, and that is the member's. Whatever can get into a log is cut there. */
export function withoutInput(message: string): string {
  const [text = ''] = message.split(BEGIN_OF_INPUT);
  return text.trimEnd();
}
