/*
 * Finds the place where a member's answer about symptoms is to be stored. The hook derives seven
 * client dates from today, loads the supplement check-ins of those days, flattens them into one
 * list and lets the selector take the GLP-1 medication with the smallest activeAt. With the
 * resulting context, findGLP1SymptomResponse can look up an answer that was already given. A null
 * context means either that nothing suitable was found or that no data has arrived.
 */
import { useQuery } from '@tanstack/react-query';

import { checkInKeys } from '@/data/check-ins/checkInKeys';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { getCheckInsForUserQuery } from '@/data/check-ins/getCheckInsForUserQuery';
import { CheckInSubType, CheckInType } from '@/data/gql/enums';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { type CheckInQuestion, getSymptomQuestion } from './glp1DoseAnswers';

const DAYS = 7;
const STALE_AFTER_MS = 5 * 60_000;
const FORGET_AFTER_MS = 10 * 60_000;
const RETRIES = 3;
const LONGEST_WAIT_MS = 30_000;

/** Where an answer about symptoms belongs. */
export interface GLP1SymptomContext {
  checkInId: string;
  /** The occurrence that a new answer joins. */
  scheduledCheckInId: string;
  symptomQuestion: CheckInQuestion;
}

export const isGLP1Medication = ({ subType }: Pick<ConfiguredCheckIn, 'subType'>): boolean =>
  subType === CheckInSubType.Glp1Medication;

/** That of the earliest dose, whether it is over or still to come. */
export function selectNearestGLP1SymptomContext(
  checkIns: readonly ConfiguredCheckIn[],
): GLP1SymptomContext | null {
  const [nearest] = checkIns.filter(isGLP1Medication).toSorted((one, other) => one.activeAt - other.activeAt);
  // Without any medication in the list nearest is undefined, and the guard passes that on instead
  // of asking for its question.
  const symptomQuestion = nearest && getSymptomQuestion(nearest);
  // Only the earliest dose is considered: if it lacks a symptom question or an occurrence the
  // result is null, even when a later dose has both.
  if (!symptomQuestion || !nearest.scheduledCheckInId) return null;
  const { checkInId, scheduledCheckInId } = nearest;
  return { checkInId, scheduledCheckInId, symptomQuestion };
}

export const findGLP1SymptomResponse = (
  { scheduledCheckInId, symptomQuestion }: GLP1SymptomContext,
  responses: readonly CheckInResponse[],
): CheckInResponse | null =>
  responses.find(
    (response) =>
      response.scheduledCheckInId === scheduledCheckInId && response.questionId === symptomQuestion.id,
  ) ?? null;

async function fetchContext(clientDates: string[]): Promise<GLP1SymptomContext | null> {
  const days = await getCheckInsForUserQuery({ clientDates, supportedTypes: [CheckInType.Supplement] });
  return selectNearestGLP1SymptomContext(days.flatMap(({ checkIns }) => checkIns));
}

/** The question for the member's symptoms, found among the doses of the week to come. */
export function useGLP1SymptomContext({ enabled }: { enabled: boolean }) {
  const today = useTodaysDateStr();
  const { data: program } = useActiveProgram();
  const days = Array.from({ length: DAYS }, (_, index) => shiftClientDate(today, index));
  // The key holds all seven dates, so a new day gets an entry of its own. The program type is part
  // of it as well, so a change of program loads again although fetchContext is not given it.
  const { data, isError, isFetching, isLoading, refetch } = useQuery({
    queryKey: [...checkInKeys.glp1SymptomContext, program?.programType, days],
    queryFn: () => fetchContext(days),
    enabled,
    staleTime: STALE_AFTER_MS,
    gcTime: FORGET_AFTER_MS,
    retry: RETRIES,
    // Attempts count from 0, so the three retries wait 1, 2 and 4 seconds; the cap would first
    // apply at attempt 5, where 1000 * 2 ** 5 is 32000.
    retryDelay: (attempt) => Math.min(1000 * 2 ** attempt, LONGEST_WAIT_MS),
  });
  return { context: data ?? null, isLoading, isFetching, isError, refetch };
}
