import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

interface MealCountProps {
  items: number;
  meals: number;
  whenNone: string;
}

const word = (count: number, one: string) => (count === 1 ? one : `${one}s`);

/** "5 food items across 2 meals" */
export const MealCount = ({ items, meals, whenNone }: MealCountProps) => (
  <Footnote color="tertiary" maxFontSizeMultiplier={1.2}>
    {meals === 0 ? (
      whenNone
    ) : (
      <>
        <Callout color="primary">{items}</Callout> food {word(items, 'item')} across{' '}
        <Callout color="primary">{meals}</Callout> {word(meals, 'meal')}
      </>
    )}
  </Footnote>
);
