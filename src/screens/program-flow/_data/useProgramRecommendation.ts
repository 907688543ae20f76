/*
 * Decides which program, habits and recommender the selection screen begins with. Route parameters
 * take precedence over the first active coach recommendation for a new program, and each of the
 * three values falls back by itself. Without either source all three are undefined.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

import { ProgramType, RecommendationType, UserRecommendationStatus } from '@/data/gql/enums';
import type { CoachHabitRecommendation, Recommender } from '@/data/programs/CoachHabitRecommendation';
import { graphQLGoalTypeToProgramType } from '@/data/programs/programTypes';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { useRecommendations } from '@/data/recommendations/useRecommendations';
import type { RouteOf } from '@/navigation/core/routes';

interface ProgramRecommendation {
  programType?: ProgramType;
  coachRecommendations?: readonly CoachHabitRecommendation[];
  recommendedBy?: Recommender;
}

/**
 * Brings the backend's metadata into the shape of the flow. A recommendation with habits but no
 * program name stands for ExploreMetabolism. Null targets become undefined, and a title that is
 * blank after trimming is left out, whereas a missing name becomes an empty string.
 */
function readRecommendation({ metadata }: UserRecommendation): ProgramRecommendation {
  const { createdBy, habits, programName } = metadata ?? {};
  const title = createdBy?.title?.trim();
  return {
    programType: programName ? graphQLGoalTypeToProgramType(programName) : ProgramType.ExploreMetabolism,
    coachRecommendations: habits?.map(({ metricType, recommendedTargetValue }) => ({
      metricType,
      recommendedTargetValue: recommendedTargetValue ?? undefined,
    })),
    recommendedBy: createdBy ? { name: createdBy.name?.trim() ?? '', ...(title && { title }) } : undefined,
  };
}

/** The program that whoever opened the screen recommends, else the one that the member's coach does. */
export function useProgramRecommendation(): ProgramRecommendation {
  const { params = {} } = useRoute<RouteOf<'ProgramSelection'>>();
  const { data: recommendations } = useRecommendations();
  return useMemo(() => {
    // An entry that names neither a program nor a habit has nothing to offer and is passed over,
    // so a later one can still be found.
    const fromCoach = recommendations.find(
      ({ metadata, status, type }) =>
        type === RecommendationType.NewProgram &&
        status === UserRecommendationStatus.Active &&
        (metadata?.programName || metadata?.habits?.length),
    );
    const coach = fromCoach && readRecommendation(fromCoach);
    // An empty list from the route still counts as given: it hides the coach's habits and then
    // becomes undefined below, so callers never get an empty list.
    const habits = params.recommendedHabits ?? coach?.coachRecommendations;
    return {
      programType: params.recommendedProgramType ?? coach?.programType,
      coachRecommendations: habits?.length ? habits : undefined,
      recommendedBy: params.recommendedBy ?? coach?.recommendedBy,
    };
  }, [params, recommendations]);
}
