/*
 * Tells which program a member follows, how its goal is going and whether the baseline is
 * complete, and starts new programs. Programs are read as a list in order of their start, where
 * the last is the active one and each ends where the next begins. Progress and baseline are not
 * stored but counted from the history at each call. setProgram replaces the habits first, then
 * writes the check-ins and the program to the diary in one change.
 */
import { addDays, dayOf, daysBetween } from '../sample/calendar';
import { CHECK_INS, isProposedFor } from '../sample/checkInCatalogue';
import { choiceOf } from '../sample/checkInDays';
import { dayStats } from '../sample/dayStats';
import type { History } from '../sample/history';
import { labVisits } from '../sample/labVisits';
import { isMeal } from '../sample/logRecord';
import { PROGRAM_DEFINITIONS } from '../sample/programDefinitions';
import { describeProgram, programsOf } from '../sample/programs';
import { replaceHabits } from '../sample/replaceHabits';
import type { Resolvers } from '../types';

const PROGRAM_DAYS = 60;
const DAYS_TO_WIN = 45;
const STEPS_OF_A_GOOD_DAY = 6000;
const BASELINE_DAYS = 28;

/**
 * The limit itself counts: 6000 steps make a good day, 5999 do not.
 */
const isGoodDay = ({ stepsSum }: { stepsSum: number }) => stepsSum >= STEPS_OF_A_GOOD_DAY;

/** How many days have at least that many hours of glucose, or meals. */
function countDays(history: History) {
  const dates = history.days().map(({ date }) => date);
  const meals = new Map<string, number>();
  for (const { timestamp } of history.activeLogs().filter(isMeal)) {
    const date = dayOf(timestamp, history.zone);
    // A day without meals never enters the map, so underLogged counts only days with one or two
    // meals.
    meals.set(date, (meals.get(date) ?? 0) + 1);
  }
  const hours = dayStats(history, dates).map(({ hoursOfData }) => hoursOfData);
  const counts = [...meals.values()];
  // A day with 18 hours of glucose is full and one with 17 is partial, while a day with none
  // counts in neither.
  return {
    glucose: hours.filter((count) => count >= 18).length,
    partialGlucose: hours.filter((count) => count > 0 && count < 18).length,
    logging: counts.filter((count) => count >= 3).length,
    underLogged: counts.filter((count) => count < 3).length,
  };
}

export const programs: Resolvers = {
  Query: {
    allProgramDefinitions: () => PROGRAM_DEFINITIONS,
    activeProgram(_, _input, { member, world }) {
      const program = programsOf(member, world).at(-1);
      return program ? describeProgram(program) : null;
    },
    programForDate(_, { date }, { member, world }) {
      const programs = programsOf(member, world);
      // Takes the latest program begun on or before the date, which holds only while the list is
      // sorted by start. Before the first program the index is -1, the lookup finds nothing and
      // the answer is null.
      const index = programs.findLastIndex(({ startDate }) => startDate <= date);
      const program = programs[index];
      // The start of the following program goes along as second argument. For the last program
      // there is none, and it is undefined.
      return program ? describeProgram(program, programs[index + 1]?.startDate) : null;
    },
    getProgressForActiveGoal(_, _input, { member, world, history, now }) {
      const program = programsOf(member, world).at(-1);
      if (!program || !describeProgram(program).goal) return null;
      const today = dayOf(now(), history().zone);
      const days = daysBetween(program.startDate, today);
      const good = new Set(
        dayStats(history(), days)
          .filter(isGoodDay)
          .map(({ clientDate }) => clientDate),
      );
      const daysHistory = days.map((date) => ({ date, isMet: good.has(date) }));
      // Today is not counted as missed, since its steps can still reach the goal.
      const missed = daysHistory.filter(({ date, isMet }) => !isMet && date !== today).length;
      const dueDate = addDays(program.startDate, PROGRAM_DAYS);
      // Of 60 days 45 must be good, so 15 may be missed without delay. With 18 missed, the
      // predicted end moves 3 days past the due date, and with 10 it stays on it.
      const late = Math.max(0, missed - (PROGRAM_DAYS - DAYS_TO_WIN));
      return { dueDate, predictedEndDate: addDays(dueDate, late), daysHistory };
    },
    getBaselineStatus(_, _input, { member, world, history }) {
      const { glucose, partialGlucose, logging, underLogged } = countDays(history());
      const lastVisit = labVisits(member, world.written.begun).at(-1);
      const labsDate = lastVisit ? dayOf(lastVisit.visitTimestamp, member.zone) : null;
      const enough = (days: number) => days >= BASELINE_DAYS;
      // All three parts are needed: a lab visit, 28 days of glucose and 28 days of meals. 28 and
      // 27 are not enough, however recent the labs.
      const complete = !!labsDate && enough(glucose) && enough(logging);
      return {
        complete,
        dateCompleted: complete ? labsDate : null,
        glucose: {
          complete: enough(glucose),
          daysCompleted: glucose,
          daysPartialGlucose: partialGlucose,
          daysNoGlucose: 0,
          minimumDaysRequired: BASELINE_DAYS,
        },
        logging: {
          complete: enough(logging),
          daysCompleted: logging,
          daysUnderLogged: underLogged,
          daysNoLogs: 0,
          minimumDaysRequired: BASELINE_DAYS,
        },
        labs: { complete: !!labsDate, mostRecentLabsDate: labsDate },
      };
    },
  },
  Mutation: {
    setProgram(_, { input }, asker) {
      const { member, world, now, history } = asker;
      const today = dayOf(now(), history().zone);
      const { type, targetValue, primaryHabits, secondaryHabits } = input;
      const removedHabits = replaceHabits(member, world, today, primaryHabits, secondaryHabits ?? []);
      const program = { type, startDate: today, targetValue: targetValue ?? null };
      // Read before the change below, which drops today's entry and with it perhaps the very
      // choice that is read here.
      const chosen = choiceOf(asker, today);
      // Adds the check-ins proposed for the new goal to those already chosen, and takes none away.
      // One that is chosen already is passed over, so it keeps its schedule and does not appear
      // twice.
      const proposed = CHECK_INS.filter((checkIn) =>
        isProposedFor(describeProgram(program).goal?.type, checkIn),
      )
        .filter(({ id }) => !chosen.some(({ checkInId }) => checkInId === id))
        .map(({ id, schedules }) => ({ checkInId: id, scheduleUpdates: schedules }));
      world.change(() => {
        // Dropping today's entry before adding the new one leaves one choice per day. Choosing a
        // program twice on a day thus ends with a single entry, which still holds the check-ins
        // added the first time.
        const diary = world.diary(member.id);
        diary.checkInChoices = [
          ...diary.checkInChoices.filter(({ since }) => since !== today),
          { since: today, choice: [...chosen, ...proposed] },
        ];
        // A program that lasted no day leaves no trace.
        diary.programs = [...diary.programs.filter(({ startDate }) => startDate !== today), program];
      });
      return {
        success: true,
        programType: type,
        primaryHabits,
        secondaryHabits: secondaryHabits ?? [],
        removedHabits,
        configuredCheckIns: [],
      };
    },
  },
};
