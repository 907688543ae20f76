/*
 * Maps a program definition from the backend to the one that the app works with, adding an icon
 * and leaving out habits that `isAvailableTarget` rejects. The helpers take the mapped form, so
 * the habit lists they hand on are already filtered.
 */
import { IntakeDataType, type ProgramType } from '@/data/gql/enums';
import type { GetAllProgramDefinitionsQuery } from '@/data/gql/graphql';
import { isAvailableTarget } from '@/data/habit-targets/habitMetrics';

import { getProgramIcon, isExploreProgram } from './programTypes';

type BackendDefinition = GetAllProgramDefinitionsQuery['allProgramDefinitions'][number];

/** A program that the backend offers. */
export interface ProgramDefinition extends BackendDefinition {
  programType: ProgramType;
  icon: ReturnType<typeof getProgramIcon>;
}

/**
 * The spread has to come first, or the backend's unfiltered habit lists would replace the filtered
 * ones. The backend's `type` stays on the object beside its copy `programType`.
 */
export const mapGraphQLDefinitionToLocal = (definition: BackendDefinition): ProgramDefinition => ({
  ...definition,
  programType: definition.type,
  icon: getProgramIcon(definition.type),
  recommendedHabits: definition.recommendedHabits.filter(isAvailableTarget),
  requiredHabits: definition.requiredHabits.filter(isAvailableTarget),
});

/** The habit loops that the program sets, or those that the open program suggests. */
export const getHabitsForProgram = ({ programType, recommendedHabits, requiredHabits }: ProgramDefinition) =>
  isExploreProgram(programType) ? recommendedHabits : requiredHabits;

/**
 * A definition without measurement info gives null, whether the field was null or undefined.
 */
export const getGoalMeasurementInfo = (definition: ProgramDefinition) =>
  definition.goalMeasurementInfo ?? null;

export const programRequiresIdealWeight = ({ requiredIntakeData }: ProgramDefinition): boolean =>
  requiredIntakeData.includes(IntakeDataType.IdealWeight);
