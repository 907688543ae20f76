import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';

/** Titles that many different meals share. */
const GENERIC_MEAL_TITLES = ['food', 'meal', 'breakfast', 'lunch', 'dinner', 'snack'];

const normalise = (text?: string | null) => (text ?? '').toLocaleLowerCase().trim().replace(/\s+/g, ' ');

/** Equal for meals that a member would call the same. It is stored on phones, so its form must stay. */
export function getSuggestedMealIdentity({ entry, items }: FoodLogWithFoodItems): string {
  const title = normalise(entry.title);
  if (title && !GENERIC_MEAL_TITLES.includes(title)) return JSON.stringify(['title', title]);
  const contents = items
    .map(({ displayName, macros }): [string, number] => [normalise(displayName), macros?.calories ?? 0])
    .sort(([name, calories], [otherName, others]) => name.localeCompare(otherName) || calories - others);
  return JSON.stringify(['contents', title, contents]);
}
