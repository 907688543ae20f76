import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { ProgramType, SupportedTargetMetricType } from '@/data/gql/enums';
import type { HabitConfigurationInput, SetProgramInput } from '@/data/gql/graphql';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { getAllProgramDefinitionsQuery } from './getAllProgramDefinitionsQuery';
import { SetProgram } from './graphql/SetProgram';
import { invalidateProgramCaches } from './invalidateProgramCaches';
import { mapGraphQLDefinitionToLocal, programRequiresIdealWeight } from './ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from './programTypes';

interface ProgramChange {
  programType: ProgramType;
  /** The primary habit loops in their order. One without a target is left out. */
  habitConfigurations?: Partial<Record<SupportedTargetMetricType, number | null>>;
  secondaryHabits?: readonly HabitConfigurationInput[];
  /** Pounds. */
  idealWeight?: number;
}

export const setProgramMutation = tracer.wrap('setProgramMutation', async (input: SetProgramInput) => {
  const { setProgram } = await graphqlRequestClient.request(SetProgram, { input });
  return setProgram;
});

/** The backend takes whole targets only, but may recommend others. */
const toInput = (metricType: SupportedTargetMetricType, target: number): HabitConfigurationInput => ({
  metricType,
  targetValue: Math.round(target),
});

const isMetric = (entry: [string, number | null | undefined]): entry is [SupportedTargetMetricType, number] =>
  typeof entry[1] === 'number';

/** What the program asks for is read anew, for it decides on the member's goal. */
async function needsIdealWeight(programType: ProgramType): Promise<boolean> {
  const definitions = (await getAllProgramDefinitionsQuery()).map(mapGraphQLDefinitionToLocal);
  const definition = definitions.find((candidate) => candidate.programType === programType);
  return programType === GLP1_PROGRAM_TYPE || (!!definition && programRequiresIdealWeight(definition));
}

async function changeProgram({
  programType,
  habitConfigurations = {},
  secondaryHabits,
  idealWeight,
}: ProgramChange) {
  const needsGoalWeight = await needsIdealWeight(programType);
  if (needsGoalWeight && !idealWeight)
    logger.warn('[useChangeProgramMutation] Missing required idealWeight for program', { programType });
  const primaryHabits = Object.entries(habitConfigurations)
    .filter(isMetric)
    .map(([metricType, target]) => toInput(metricType, target));
  const answer = await setProgramMutation({
    type: programType,
    ...(needsGoalWeight && { targetValue: idealWeight }),
    primaryHabits,
    ...(secondaryHabits && {
      secondaryHabits: secondaryHabits.map(({ metricType, targetValue }) => toInput(metricType, targetValue)),
    }),
  });
  if (!answer?.success) throw new Error('The backend did not change the program.');
  logger.info('[useChangeProgramMutation] setProgram completed', {
    primaryHabitsCount: primaryHabits.length,
    secondaryHabitsCount: secondaryHabits?.length ?? 0,
    removedHabitsCount: answer.removedHabits?.length ?? 0,
  });
  return { programType };
}

/** Starts a program, or changes to another one, together with its habits. */
export const useChangeProgramMutation = () =>
  useMutation({
    mutationFn: changeProgram,
    // Whatever became of it, the screens show what the backend now has.
    onSettled: () => invalidateProgramCaches(),
    onError: (error) => logger.error('[useChangeProgramMutation] Program change failed', { error }),
  });
