/** What members agree to before they use the assistant. */
export const DISCLOSURE = [
  'To answer you, Quorvi reads your logs, your glucose and your other health data.',
  'It is an AI and can be wrong. It does not replace your doctor.',
];
