import type { Theme } from '@/design-system/theme/Theme';

/** The theme's text colour of that name; any other text is a colour itself. */
export function getTextColor({ colors }: Theme, color: string): string {
  const byName: Record<string, string | undefined> = colors.text;
  return byName[color] ?? color;
}
