import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { ProgramType, SupportedTargetMetricType } from '@/data/gql/enums';
import type { HabitConfigurationInput, SetProgramInput } from '@/data/gql/graphql';
import { sortFormerHabits } from '@/data/habit-targets/habits-config-draft/formerHabits';
import type { SecondaryHabit } from '@/data/habit-targets/habits-config-draft/store';
import { type HabitTargetValue, listTargets } from '@/data/habit-targets/listTargets';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import type { TargetPerMetric } from '@/data/habit-targets/TargetPerMetric';
import { writeHabitsInTurn } from '@/data/habit-targets/writeHabitsInTurn';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { getAllProgramDefinitionsQuery } from './getAllProgramDefinitionsQuery';
import { SetProgram } from './graphql/SetProgram';
import { invalidateProgramCaches } from './invalidateProgramCaches';
import { mapGraphQLDefinitionToLocal, programRequiresIdealWeight } from './ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from './programTypes';

interface ProgramChange {
  programType: ProgramType;
  /** The primary habit loops in their order. */
  habitConfigurations?: TargetPerMetric;
  /** Of the loops that lose their ring, those that the member keeps. Who was not asked keeps them all. */
  secondaryHabits?: SecondaryHabit[];
  /** The loops from which she has chosen them. */
  offeredAsSecondary?: readonly SupportedTargetMetricType[];
  /** Pounds. */
  idealWeight?: number;
}

export const setProgramMutation = tracer.wrap('setProgramMutation', async (input: SetProgramInput) => {
  const { setProgram } = await graphqlRequestClient.request(SetProgram, { input });
  return setProgram;
});

/** The backend takes whole targets only, but may recommend others. */
const toInput = ({ metricType, targetValue }: HabitTargetValue): HabitConfigurationInput => ({
  metricType,
  targetValue: Math.round(targetValue),
});

/** What the program asks for is read anew, for it decides on the member's goal. */
async function needsIdealWeight(programType: ProgramType): Promise<boolean> {
  const definitions = (await getAllProgramDefinitionsQuery()).map(mapGraphQLDefinitionToLocal);
  const definition = definitions.find((candidate) => candidate.programType === programType);
  return programType === GLP1_PROGRAM_TYPE || (!!definition && programRequiresIdealWeight(definition));
}

export const changeProgram = ({
  programType,
  habitConfigurations = {},
  secondaryHabits,
  offeredAsSecondary,
  idealWeight,
}: ProgramChange) =>
  writeHabitsInTurn(async () => {
    const needsGoalWeight = await needsIdealWeight(programType);
    if (needsGoalWeight && !idealWeight)
      logger.warn('[useChangeProgramMutation] Missing required idealWeight for program', { programType });
    const primaryHabits = listTargets(habitConfigurations).map(toInput);
    // The backend ends whatever is not sent along.
    const { kept } = sortFormerHabits(await readPresentHabits(), {
      targets: habitConfigurations,
      secondaryHabits,
      offeredAsSecondary,
    });
    const answer = await setProgramMutation({
      type: programType,
      ...(needsGoalWeight && { targetValue: idealWeight }),
      primaryHabits,
      secondaryHabits: kept.map(toInput),
    });
    if (!answer?.success) throw new Error('The backend did not change the program.');
    logger.info('[useChangeProgramMutation] setProgram completed', {
      primaryHabitsCount: primaryHabits.length,
      secondaryHabitsCount: kept.length,
      removedHabitsCount: answer.removedHabits?.length ?? 0,
    });
    return { programType };
  });

/** Starts a program, or changes to another one, together with its habits. */
export const useChangeProgramMutation = () =>
  useMutation({
    mutationFn: changeProgram,
    // Whatever became of it, the screens show what the backend now has.
    onSettled: () => invalidateProgramCaches(),
    onError: (error) => logger.error('[useChangeProgramMutation] Program change failed', { error }),
  });
