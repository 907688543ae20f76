import { useMutation } from '@tanstack/react-query';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import type { ProgramType, SupportedTargetMetricType } from '@/data/gql/enums';
import type { HabitConfigurationInput, SetProgramInput } from '@/data/gql/graphql';
import { WITHOUT_RING } from '@/data/habit-targets/habitMetrics';
import { sortFormerHabits } from '@/data/habit-targets/habits-config-draft/formerHabits';
import type { SecondaryHabit } from '@/data/habit-targets/habits-config-draft/store';
import { isChanged } from '@/data/habit-targets/habitTargetMutations';
import { type HabitTargetValue, listTargets } from '@/data/habit-targets/listTargets';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import type { TargetPerMetric } from '@/data/habit-targets/TargetPerMetric';
import { writeHabitsInTurn } from '@/data/habit-targets/writeHabitsInTurn';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';

import { getAllProgramDefinitionsQuery } from './getAllProgramDefinitionsQuery';
import { SetProgram } from './graphql/SetProgram';
import { invalidateProgramCaches } from './invalidateProgramCaches';
import { mapGraphQLDefinitionToLocal, programRequiresIdealWeight } from './ProgramDefinition';
import { GLP1_PROGRAM_TYPE } from './programTypes';
import { getActiveProgramQuery } from './useActiveProgram';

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

/** Whether the member follows the program since today, with these habits and no other. */
async function isFollowed({
  type,
  targetValue,
  primaryHabits,
  secondaryHabits,
}: SetProgramInput): Promise<boolean> {
  const [program, present] = await Promise.all([getActiveProgramQuery(), readPresentHabits()]);
  const habits = [
    ...primaryHabits.map((habit, index) => ({ ...habit, priority: index + 1 })),
    ...(secondaryHabits ?? []).map((habit) => ({ ...habit, priority: WITHOUT_RING })),
  ];
  return (
    program?.type === type &&
    program.startDate === getTodaysDateFormatted() &&
    (targetValue == null || program.goal?.targetValue === targetValue) &&
    present.length === habits.length &&
    habits.every(({ metricType: metric, targetValue: target, priority }) =>
      isChanged(present, { metric, target, priority }),
    )
  );
}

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
    const input = {
      type: programType,
      ...(needsGoalWeight && { targetValue: idealWeight }),
      primaryHabits,
      secondaryHabits: kept.map(toInput),
    };
    const isSet = async () => !!(await setProgramMutation(input))?.success;
    if (!(await writeOrFind(isSet, () => isFollowed(input))))
      throw new Error('The backend did not change the program.');
    logger.info('[useChangeProgramMutation] setProgram completed', {
      primaryHabitsCount: primaryHabits.length,
      secondaryHabitsCount: kept.length,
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
