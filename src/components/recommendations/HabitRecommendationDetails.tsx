/*
 * Turns the metadata of a recommendation into one line of small text: a changed target, a new
 * habit or a list of habits. Names and amounts come from shared formatting helpers, and each
 * component returns null when it has nothing to tell, so a card can place it without checking
 * first.
 */
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import {
  getFormattedTargetComponents,
  getHabitLoopName,
} from '@/data/recommendations/habitRecommendationTexts';
import { Footnote } from '@/design-system/typography/Footnote';
import { TideraText } from '@/design-system/typography/TideraText';

interface DetailsProps {
  metadata: UserRecommendation['metadata'];
}

const Strong = ({ children }: { children: string }) => <TideraText fontWeight="600">{children}</TideraText>;

/** "Increase Total Fiber from 30 g to 35 g" */
export function AdjustHabitRecommendationDetails({ metadata }: DetailsProps) {
  const { currentTargetValue: current, metricType, recommendedTargetValue: recommended } = metadata ?? {};
  // The recommended value goes before the current one in this call, the reverse of the sentence
  // drawn below. Swapping them would swap the two amounts in the text.
  const target = getFormattedTargetComponents(metricType, recommended, current);
  if (!target) return null;
  const { currentFormatted, recommendedFormatted } = target;
  // Both values must be present and not zero, and they must differ. 30 and 35 give 'Increase …
  // from 30 g to 35 g'; 35 and 35, or no current value, give only the name, a colon and the
  // recommended amount.
  const isChange = current && recommended && current !== recommended;
  return (
    <Footnote color="secondary">
      {isChange ? (recommended > current ? 'Increase ' : 'Decrease ') : ''}
      <Strong>{getHabitLoopName(metricType)}</Strong>
      {isChange && currentFormatted ? ` from ${currentFormatted} to ` : ': '}
      <Strong>{recommendedFormatted}</Strong>
    </Footnote>
  );
}

/** "Replace Steps with Total Protein and a target of 150 g" */
export function NewHabitRecommendationDetails({ metadata }: DetailsProps) {
  const { metricType, metricTypeToReplace: replaced, recommendedTargetValue } = metadata ?? {};
  // Without a metric there is no habit to name, even if one to replace is given.
  if (!metricType) return null;
  // May be undefined, in which case the habit is named without an amount. With one, the joining
  // words depend on whether another habit is replaced.
  const target = getFormattedTargetComponents(metricType, recommendedTargetValue)?.recommendedFormatted;
  return (
    <Footnote color="secondary">
      {replaced && 'Replace '}
      {replaced && <Strong>{getHabitLoopName(replaced)}</Strong>}
      {replaced && ' with '}
      <Strong>{getHabitLoopName(metricType)}</Strong>
      {target && (replaced ? ' and a target of ' : ': ')}
      {target && <Strong>{target}</Strong>}
    </Footnote>
  );
}

/** "Total Fiber: 35 g · Steps: 9,000" */
export function RecommendedHabitsDetails({ metadata }: DetailsProps) {
  // Entries without a metric have no name to show. They are dropped before the length check, so a
  // list of nothing else draws no empty line.
  const habits = (metadata?.habits ?? []).filter(({ metricType }) => metricType);
  if (habits.length === 0) return null;
  return (
    <Footnote color="secondary" fontWeight="600">
      {habits
        .map(({ metricType, recommendedTargetValue }) => {
          const target = getFormattedTargetComponents(metricType, recommendedTargetValue);
          // Non-breaking spaces hold a name and the space before its amount together, so that a
          // long line prefers to wrap around the ' · ' between habits.
          const name = getHabitLoopName(metricType).replaceAll(' ', '\u00A0');
          return target ? `${name}:\u00A0${target.recommendedFormatted}` : name;
        })
        .join(' · ')}
    </Footnote>
  );
}
