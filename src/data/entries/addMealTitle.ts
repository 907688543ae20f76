import { getHours } from 'date-fns/getHours';

/** The title, or a name by the time of day for a meal that has none. */
export function addMealTitle(title: string | null | undefined, timestamp: number | null | undefined): string {
  if (title) return title;
  if (!timestamp) return '';
  const hour = getHours(timestamp);
  if (hour < 12) return 'Morning meal';
  return hour < 18 ? 'Afternoon meal' : 'Evening meal';
}
