/*
 * Maps a goal from the backend to the local shape, in which a missing end date or target is null
 * and not undefined.
 */
import type { GoalType } from '@/data/gql/enums';
import type { GetActiveProgramQuery } from '@/data/gql/graphql';

import { mapGraphQLGoalTypeToLocal } from './programTypes';

export interface ProgramGoal {
  id: string;
  type: GoalType;
  /** "yyyy-MM-dd" */
  startDate: string;
  endDate: string | null;
  targetValue: number | null;
  /** False once the goal is completed. */
  isActive: boolean;
}

type BackendGoal = NonNullable<NonNullable<GetActiveProgramQuery['activeProgram']>['goal']>;

/**
 * A goal type that the app does not know becomes `WeightManagement` in
 * `mapGraphQLGoalTypeToLocal`, so `type` can be used as a `GoalType`.
 */
export const mapGraphQLGoalToLocal = (goal: BackendGoal): ProgramGoal => ({
  id: goal.id,
  type: mapGraphQLGoalTypeToLocal(goal.type),
  startDate: goal.startDate,
  endDate: goal.endDate ?? null,
  targetValue: goal.targetValue ?? null,
  isActive: goal.isActive,
});
