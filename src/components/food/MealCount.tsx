import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { plural } from '@/lib/plural';

interface MealCountProps {
  items: number;
  meals: number;
  whenNone: string;
}

/** "5 food items across 2 meals" */
export const MealCount = ({ items, meals, whenNone }: MealCountProps) => (
  <Footnote color="tertiary" maxFontSizeMultiplier={1.2}>
    {meals === 0 ? (
      whenNone
    ) : (
      <>
        <Callout color="primary">{items}</Callout> food {plural(items, 'item')} across{' '}
        <Callout color="primary">{meals}</Callout> {plural(meals, 'meal')}
      </>
    )}
  </Footnote>
);
