import { getHours } from 'date-fns/getHours';

const [MORNING, AFTERNOON, EVENING] = ['Morning meal', 'Afternoon meal', 'Evening meal'] as const;
const PLACEHOLDERS: readonly string[] = [MORNING, AFTERNOON, EVENING].map((title) => title.toLowerCase());

/** The title, or a name by the time of day for a meal that has none. */
export function addMealTitle(title: string | null | undefined, timestamp: number | null | undefined): string {
  if (title) return title;
  if (!timestamp) return '';
  const hour = getHours(timestamp);
  if (hour < 12) return MORNING;
  return hour < 18 ? AFTERNOON : EVENING;
}

/** The title that somebody gave the meal; null when it only has its name by the time of day. */
export function withoutPlaceholderTitle(title: string | null | undefined): string | null {
  const compared = title?.trim().toLowerCase();
  return title && compared && !PLACEHOLDERS.includes(compared) ? title : null;
}
