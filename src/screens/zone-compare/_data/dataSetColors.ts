import type { Theme } from '@/design-system/theme/Theme';

export interface DataSetColor {
  color: string;
  dashed: boolean;
}

/** The looks of the lines, by the places of their zones. There are as many as zones can be compared. */
export const getDataSetColors = ({ colors }: Theme): DataSetColor[] => [
  { color: colors.text.accent, dashed: false },
  { color: colors.text.primary, dashed: false },
  { color: colors.text.interactive, dashed: false },
  { color: colors.text.accent, dashed: true },
  { color: colors.text.primary, dashed: true },
];
