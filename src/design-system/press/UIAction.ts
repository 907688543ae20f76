/**
 * Two kinds of press, whose values end the reported names.
 */
export const UIAction = { Press: 'press', LongPress: 'longPress' } as const;

export type UIAction = (typeof UIAction)[keyof typeof UIAction];
