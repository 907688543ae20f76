import { GoalType, ProgramType } from '@/data/gql/enums';
import { logger } from '@/lib/instrumentation/logger';

/** The program type and the goal type of the GLP-1 program are one text. */
export const GLP1_PROGRAM_TYPE = ProgramType.Glp1Program;

/** The goal of these programs is a weight. */
export const isWeightProgram = (programType?: ProgramType): boolean =>
  programType === ProgramType.WeightManagement || programType === GLP1_PROGRAM_TYPE;

const PROGRAM_OF_GOAL: Readonly<Record<GoalType, ProgramType>> = {
  [GoalType.WeightManagement]: ProgramType.WeightManagement,
  [GoalType.ImproveBiomarkerApob]: ProgramType.HeartHealth,
  [GoalType.ImproveBiomarkerGlucose]: ProgramType.GlucoseHealth,
  [GoalType.Glp1Program]: ProgramType.Glp1Program,
};
const isGoalType = (type?: string | null): type is GoalType => !!type && Object.hasOwn(PROGRAM_OF_GOAL, type);

/** The program that carries the goal. No goal, or one that the app does not know, belongs to the open program. */
export const graphQLGoalTypeToProgramType = (type?: string | null): ProgramType =>
  isGoalType(type) ? PROGRAM_OF_GOAL[type] : ProgramType.ExploreMetabolism;

export const mapGraphQLGoalTypeToLocal = (type: string): GoalType =>
  isGoalType(type) ? type : GoalType.WeightManagement;

export const isExploreProgram = (type?: ProgramType | null): boolean =>
  type === ProgramType.ExploreMetabolism;

/** The goal that the program sets, or null for the open program. */
export function programTypeToApiGoal(programType: ProgramType): GoalType | null {
  if (isExploreProgram(programType)) return null;
  const goal = Object.values(GoalType).find((type) => PROGRAM_OF_GOAL[type] === programType);
  if (!goal)
    logger.warn('[programTypeToApiGoal] Unknown program type encountered, defaulting to null (no goal)', {
      programType,
    });
  return goal ?? null;
}

const ICONS = {
  [ProgramType.HeartHealth]: 'heart-pulse',
  [ProgramType.GlucoseHealth]: 'water-check',
  [ProgramType.WeightManagement]: 'scale-bathroom',
  [ProgramType.ExploreMetabolism]: 'compass',
  [ProgramType.Glp1Program]: 'needle',
} as const;

/** The glyph of a program; a type that the app does not know yet has the general one. */
export const getProgramIcon = (type?: ProgramType | null) => (type && ICONS[type]) ?? 'star-four-points';
