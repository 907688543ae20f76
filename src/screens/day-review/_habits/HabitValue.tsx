/*
 * Shows a habit's value as number and unit pairs in one line of text, with the units smaller and
 * paler than the numbers.
 */
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import {
  numberWithComma,
  useValueComponents,
  type ValueComponentContext,
} from '@/data/habit-targets/valueComponents';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title1 } from '@/design-system/typography/Title1';
import { Title3 } from '@/design-system/typography/Title3';

interface HabitValueProps {
  value: number;
  metric: SupportedTargetMetricType;
  context: ValueComponentContext;
  isLarge?: boolean;
}

/** A number of a habit with small units: "1 h 30 m". */
export function HabitValue({ value, metric, context, isLarge = false }: HabitValueProps) {
  // The metric and the context decide how the value is split. Each part after the first gets a
  // space before it, and a part without a unit shows its number alone.
  const parts = useValueComponents(value, metric, { context });
  // Size changes both the title style and the unit, which is 16 or 12 points.
  const Title = isLarge ? Title1 : Title3;
  return (
    <Title maxFontSizeMultiplier={1.1}>
      {parts.map((part, index) => (
        <TideraText key={index}>
          {index > 0 && ' '}
          {numberWithComma(part.value)}
          {part.unit && (
            <TideraText color="tertiary" fontSize={isLarge ? 16 : 12} fontWeight="400">
              {' '}
              {part.unit}
            </TideraText>
          )}
        </TideraText>
      ))}
    </Title>
  );
}
