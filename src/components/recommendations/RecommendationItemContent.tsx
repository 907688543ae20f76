/*
 * Picks the card component for a recommendation by looking up its type in a table and hands all
 * props on to it unchanged. The choice of card is made here alone, so callers need not know the
 * kinds, and each card takes the same props.
 */
import type { ComponentType } from 'react';

import { RecommendationType } from '@/data/gql/enums';

import { AdjustHabitRecommendationItem } from './AdjustHabitRecommendationItem';
import { ConsultDietitianRecommendationItem } from './ConsultDietitianRecommendationItem';
import { LearnMoreRecommendationItem } from './LearnMoreRecommendationItem';
import { NewHabitRecommendationItem } from './NewHabitRecommendationItem';
import { NewProgramRecommendationItem } from './NewProgramRecommendationItem';
import type { RecommendationItemProps } from './RecommendationItemProps';
import { RetestLabsRecommendationItem } from './RetestLabsRecommendationItem';

/**
 * The Record type makes the compiler ask for an entry for each member of the enum. The undefined
 * in the value type covers a type that reaches the app at run time without being in the enum.
 */
const ITEMS: Readonly<Record<RecommendationType, ComponentType<RecommendationItemProps> | undefined>> = {
  [RecommendationType.AdjustHabit]: AdjustHabitRecommendationItem,
  [RecommendationType.NewHabit]: NewHabitRecommendationItem,
  [RecommendationType.NewProgram]: NewProgramRecommendationItem,
  [RecommendationType.LearnMore]: LearnMoreRecommendationItem,
  [RecommendationType.ConsultDietitian]: ConsultDietitianRecommendationItem,
  [RecommendationType.RetestLabs]: RetestLabsRecommendationItem,
};

/** A recommendation as the card of its kind. One that the app does not know yet shows nothing. */
export function RecommendationItemContent(props: RecommendationItemProps) {
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // variable that holds a component.
  const Item = ITEMS[props.recommendation.type];
  return Item && <Item {...props} />;
}
