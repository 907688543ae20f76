/*
 * Filters settings by text found in label, section or keywords, ignoring case and keeping the
 * given order.
 */
import type { SettingsSearchItem } from './settingsItems';

type Searched = Pick<SettingsSearchItem, 'label' | 'section' | 'keywords'>;

/** The settings that hold the phrase, or each of its words somewhere. */
export function searchSettings<Item extends Searched>(query: string, items: readonly Item[]): Item[] {
  const phrase = query.trim().toLowerCase();
  if (!phrase) return [];
  // The phrase is already trimmed, so no word is empty: 'light  theme' gives 'light' and 'theme'.
  const words = phrase.split(/\s+/);
  return items.filter(({ label, section, keywords }) => {
    const texts = [label, section, ...keywords].map((text) => text.toLowerCase());
    const isFound = (part: string) => texts.some((text) => text.includes(part));
    return isFound(phrase) || words.every(isFound);
  });
}
