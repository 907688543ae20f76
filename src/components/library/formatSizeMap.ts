/** The sizes in which a member can read. */
export const formatSizeMap = {
  small: { fontSize: 16, lineHeight: 24 },
  medium: { fontSize: 20, lineHeight: 28 },
  large: { fontSize: 24, lineHeight: 32 },
} as const;

export type FormatSize = keyof typeof formatSizeMap;

export const nextFormatSize = { small: 'medium', medium: 'large', large: 'small' } as const;
