/*
 * Writes a count of foods and meals in one line, with the two numbers larger in tone and the nouns
 * put in singular or plural by their own count.
 */
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { plural } from '@/lib/plural';

interface MealCountProps {
  items: number;
  meals: number;
  /**
   * Replaces the whole line when meals is 0, whatever items says.
   */
  whenNone: string;
}

const LARGEST_TEXT = 1.2;

/** "5 food items across 2 meals" */
export const MealCount = ({ items, meals, whenNone }: MealCountProps) => (
  <Footnote color="tertiary" maxFontSizeMultiplier={LARGEST_TEXT}>
    {meals === 0 ? (
      whenNone
    ) : (
      <>
        <Callout color="primary" maxFontSizeMultiplier={LARGEST_TEXT}>
          {items}
        </Callout>{' '}
        food {plural(items, 'item')} across{' '}
        <Callout color="primary" maxFontSizeMultiplier={LARGEST_TEXT}>
          {meals}
        </Callout>{' '}
        {plural(meals, 'meal')}
      </>
    )}
  </Footnote>
);
