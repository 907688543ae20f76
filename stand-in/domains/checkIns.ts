/*
 * Serves the member's check-ins: what is due on a day, what has been answered, and which check-ins
 * she has chosen. Due occurrences and answers come from the sample helpers, and the completion
 * data are summed up from the same states of a day that the plain list shows. Mutations write
 * answers, weights and choices to the diary through world.change. A weight lives in two places
 * there, as an answer and under its day, so creating and deleting an answer touch both.
 */
import { randomUUID } from 'node:crypto';

import type { Asker } from '../backend';
import { dayOf } from '../sample/calendar';
import { CHECK_INS, isProposedFor } from '../sample/checkInCatalogue';
import { answersBetween, choiceOf, occurrencesOf } from '../sample/checkInDays';
import type { CheckInGetResponsesResult, CheckInType, Resolvers } from '../types';

const isOneOf =
  (types: readonly CheckInType[]) =>
  ({ type }: { type?: CheckInType | null }) =>
    !!type && types.includes(type);

/**
 * Marks each occurrence of the day as complete when its first question is answered under the same
 * scheduled id. A weight check-in is also complete once the diary has any weight for that day,
 * even without an answer.
 */
function statesOfDay(asker: Asker, date: string, types: readonly CheckInType[]) {
  // Of several questions the first one counts.
  const keyOf = (scheduledCheckInId?: string | null, questionId?: string) =>
    `${scheduledCheckInId} ${questionId}`;
  // Occurrence and question form the key together, so an answer to the nine o'clock reminder does
  // not complete a later one of the same check-in.
  const answered = new Set(
    answersBetween(asker, date, date).map((answer) => keyOf(answer.scheduledCheckInId, answer.questionId)),
  );
  // It does not matter where the member has entered her weight.
  const isWeighed = date in asker.world.diary(asker.member.id).weights;
  return occurrencesOf(asker, date)
    .filter(isOneOf(types))
    .map((occurrence) => ({
      ...occurrence,
      isComplete:
        (occurrence.type === 'WEIGHT' && isWeighed) ||
        answered.has(keyOf(occurrence.scheduledCheckInId, occurrence.content[0]?.id)),
    }));
}

const proposals = (types: readonly CheckInType[]) =>
  CHECK_INS.filter(isOneOf(types)).map(({ schedules, ...checkIn }) => ({ checkIn, schedules }));

type Answer = Omit<CheckInGetResponsesResult, '__typename'>;

/**
 * A null stays in the diary under the id, so a deleted answer remains distinct from one that was
 * never there.
 */
function store({ member, world }: Asker, id: string, answer: Answer | null) {
  world.change(() => (world.diary(member.id).checkInAnswers[id] = answer));
  return answer;
}

export const checkIns: Resolvers = {
  Query: {
    getCheckInsForUserV2: (_, { input: { clientDates, supportedTypes } }, asker) =>
      [...new Set(clientDates)].map((clientDate) => ({
        clientDate,
        checkIns: statesOfDay(asker, clientDate, supportedTypes),
      })),
    checkInGetUserResponsesV2(_, { input: { clientDates, supportedTypes } }, asker) {
      // Dates sort as text, which is also their order in time when written as year, month and day.
      // The earliest and latest span one range, so answers on days between them are included. A
      // single date serves as both ends, and no dates give no answers.
      const [first, ...others] = clientDates.toSorted();
      if (!first) return [];
      return answersBetween(asker, first, others.at(-1) ?? first).filter(({ checkIn }) =>
        isOneOf(supportedTypes)(checkIn),
      );
    },
    getCheckInsCompletionData: (_, { input: { clientDates, supportedTypes } }, asker) =>
      [...new Set(clientDates)].map((clientDate) => {
        const states = statesOfDay(asker, clientDate, supportedTypes);
        // Gathers the occurrences of a day by check-in. Three times of a SUBJECTIVE check-in
        // require three answers; three times of another category require one, though
        // amountResponded still counts all that are complete.
        const checkInStatus = [...new Set(states.map(({ checkInId }) => checkInId))].flatMap((checkInId) => {
          const ofCheckIn = states.filter((state) => state.checkInId === checkInId);
          const [first] = ofCheckIn;
          if (!first) return [];
          const { title, category, type, subType } = first;
          const responded = ofCheckIn.filter(({ isComplete }) => isComplete).length;
          // Of several times of a reminder one is enough.
          const amountRequired = category === 'SUBJECTIVE' ? ofCheckIn.length : 1;
          return {
            checkInId,
            title,
            category,
            type,
            subType,
            amountResponded: responded,
            amountDismissed: 0,
            amountRequired,
          };
        });
        return { clientDate, checkInStatus };
      }),
    getUserCheckInConfiguration: (_, { input: { supportedTypes } }, asker) =>
      choiceOf(asker, dayOf(asker.now(), asker.history().zone)).flatMap(({ checkInId, scheduleUpdates }) => {
        // A choice is dropped when the catalogue does not have its check-in or the app does not
        // support the type.
        const checkIn = CHECK_INS.find(({ id }) => id === checkInId);
        if (!checkIn || !isOneOf(supportedTypes)(checkIn)) return [];
        return { id: `choice.${checkInId}`, checkIn, schedules: [...scheduleUpdates] };
      }),
    getDefaultCheckInConfiguration: (_, { input: { goal, supportedTypes } }) =>
      proposals(supportedTypes).filter(({ checkIn }) => isProposedFor(goal, checkIn)),
    getAllDefaultCheckInConfigurations: (_, { input: { supportedTypes } }) => proposals(supportedTypes),
  },
  Mutation: {
    checkInCreateResponseV2(_, { input }, asker) {
      const checkIn = CHECK_INS.find(({ id }) => id === input.checkInId);
      if (!checkIn) throw new Error('Unknown check-in');
      const { checkInId: _checkInId, ...answer } = input;
      const id = randomUUID();
      const { numericAnswer, submittedAt } = answer;
      // An answer without a number, or with 0, is stored but leaves the weight of the day alone.
      if (checkIn.type === 'WEIGHT' && numericAnswer)
        asker.world.change(() => {
          // The day follows from the time of submission in the member's zone, and deletion derives
          // it the same way. Both must agree, or the weight would outlive its answer.
          const date = dayOf(submittedAt, asker.history().zone);
          asker.world.diary(asker.member.id).weights[date] = numericAnswer;
        });
      return store(asker, id, { id, checkIn, ...answer });
    },
    checkInUpdateResponseV2(_, { input: { answerId, numericAnswer, textAnswer } }, asker) {
      const today = dayOf(asker.now(), asker.history().zone);
      // Searches by id from an early fixed day up to today, because the input names no date.
      const stored = answersBetween(asker, '2000-01-01', today).find(({ id }) => id === answerId);
      if (!stored) throw new Error('Unknown answer');
      // The two fields treat null differently: a null number keeps the stored one, while a null
      // text clears the text and only a missing one keeps it.
      return store(asker, answerId, {
        ...stored,
        numericAnswer: numericAnswer ?? stored.numericAnswer,
        textAnswer: textAnswer === undefined ? stored.textAnswer : textAnswer,
      });
    },
    checkInDeleteResponse(_, { id }, asker) {
      const { checkInAnswers, weights } = asker.world.diary(asker.member.id);
      // Read before store puts null in its place, as type and time of submission are needed to
      // find the weight to remove.
      const answer = checkInAnswers[id];
      if (answer?.checkIn.type === 'WEIGHT')
        asker.world.change(() => delete weights[dayOf(answer.submittedAt, asker.history().zone)]);
      store(asker, id, null);
      return true;
    },
    setCheckInConfiguration(_, { input }, asker) {
      const since = dayOf(asker.now(), asker.history().zone);
      const { checkInChoices } = asker.world.diary(asker.member.id);
      // A second choice on the same day replaces the first, while those of other days stay, so
      // each day has at most one entry from here.
      const earlier = checkInChoices.filter((choice) => choice.since !== since);
      asker.world.change(() => {
        // Changes the diary's own array in place; assigning a new one to the local name would not
        // reach the diary.
        checkInChoices.splice(0, checkInChoices.length, ...earlier, { since, choice: [...input] });
      });
      return true;
    },
  },
};
