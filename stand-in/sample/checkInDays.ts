import { createHash } from 'node:crypto';

import type { Asker } from '../backend';
import type { CheckInGetResponsesResult, ConfiguredCheckIn, SetCheckInConfigurationInput } from '../types';
import { addDays, DAY_MS, dayOf, HOUR_MS, MINUTE_MS, startOfDay } from './calendar';
import { CHECK_INS, SAMPLE_CHOICE, sampleGLP1Choice } from './checkInCatalogue';
import { createRandom } from './random';

const NOTES = ['Slept badly', 'Went for a walk before', 'Big lunch', 'Long day of meetings'];

/** 1 to 7 for Sunday to Saturday. */
const weekdayOf = (date: string) => new Date(date).getUTCDay() + 1;

/** What the member has chosen, as it was on that day. */
export function choiceOf({ member, world }: Asker, date: string): SetCheckInConfigurationInput[] {
  const chosen = world.diary(member.id).checkInChoices.findLast(({ since }) => since <= date);
  if (chosen) return chosen.choice;
  // The world begins on a day with a dose.
  if (member.takesGLP1) return sampleGLP1Choice(weekdayOf(dayOf(world.written.begun, member.zone)));
  return member.daysWithSensor ? SAMPLE_CHOICE : [];
}

/** Hours before the night's change of the clock do not occur here, so they count back from the next midnight. */
function momentOf(date: string, time: string, zone: string): number {
  const hours = Number(time.slice(0, 2)) + Number(time.slice(3, 5)) / 60;
  return hours ? startOfDay(addDays(date, 1), zone) - (24 - hours) * HOUR_MS : startOfDay(date, zone);
}

/** By weeks ago. */
const SAMPLE_DOSES: Partial<Record<number, { dose?: number; symptoms?: number; note?: string }>> = {
  1: { dose: 1, symptoms: 0 },
  2: { dose: 1, symptoms: 2 },
  3: { dose: -1, symptoms: 1 + 64 },
  4: {},
  5: { dose: 1, symptoms: 1 + 2 + 128, note: 'Felt off after a late dinner' },
  6: { dose: 1, symptoms: 1 },
};

type Occurrence = Omit<ConfiguredCheckIn, 'isComplete'>;

/** All times at which the day asks for something. */
export function occurrencesOf(asker: Asker, date: string): Occurrence[] {
  const { zone } = asker.history();
  const endOfDay = startOfDay(addDays(date, 1), zone) - 1;
  const dayOfWeek = weekdayOf(date);
  return choiceOf(asker, date).flatMap(({ checkInId, scheduleUpdates }) => {
    const checkIn = CHECK_INS.find(({ id }) => id === checkInId);
    if (!checkIn) return [];
    const times = scheduleUpdates
      .filter((schedule) => schedule.trigger === 'timetable')
      .filter((schedule) => !schedule.dayOfWeek || schedule.dayOfWeek === dayOfWeek)
      .flatMap(({ activeAt }) => activeAt)
      .toSorted();
    const { title, type, subType, category, questions: content } = checkIn;
    return times.map((time, index): Occurrence => {
      const next = category === 'SUBJECTIVE' ? times[index + 1] : undefined;
      return {
        scheduledCheckInId: `${checkInId}.${date}.${time.slice(0, 5)}`,
        checkInId,
        title,
        type,
        subType,
        category,
        content,
        activeAt: momentOf(date, time, zone),
        expiresAt: next ? momentOf(date, next, zone) : endOfDay,
      };
    });
  });
}

/** Six weeks of doses: one was forgotten, one held, and the first ones made themselves felt. */
function sampleDose(asker: Asker, date: string, occurrence: Occurrence): CheckInGetResponsesResult[] {
  const { scheduledCheckInId, activeAt, content } = occurrence;
  const checkIn = CHECK_INS.find(({ id }) => id === occurrence.checkInId);
  const begun = dayOf(asker.world.written.begun, asker.history().zone);
  const weeksAgo = (Date.parse(begun) - Date.parse(date)) / (7 * DAY_MS);
  const past = SAMPLE_DOSES[weeksAgo];
  if (!checkIn || !past) return [];
  const answers = [
    { numericAnswer: past.dose, textAnswer: null },
    { numericAnswer: past.symptoms, textAnswer: past.note ?? null },
  ];
  return content.flatMap((question, index) => {
    const answer = answers[index];
    if (typeof answer?.numericAnswer !== 'number') return [];
    return {
      id: `answer.${scheduledCheckInId}.${index}`,
      questionId: question.id,
      submittedAt: activeAt + (12 + 95 * index) * MINUTE_MS,
      scheduledCheckInId,
      checkIn,
      numericAnswer: answer.numericAnswer,
      textAnswer: answer.textAnswer,
    };
  });
}

/** What a sample member answers by themselves: most things, some minutes after they are due. */
function sampleAnswer(asker: Asker, date: string, occurrence: Occurrence): CheckInGetResponsesResult[] {
  const { scheduledCheckInId, checkInId, activeAt, content } = occurrence;
  const checkIn = CHECK_INS.find(({ id }) => id === checkInId);
  if (checkInId === 'glp1-medication') return sampleDose(asker, date, occurrence);
  const [question] = content;
  const hash = createHash('sha1').update(scheduledCheckInId).digest();
  const random = createRandom(asker.world.seed + hash.readUInt32BE());
  const isToday = date === dayOf(asker.now(), asker.history().zone);
  // Today some things are left to do.
  const answers = isToday ? ['omega-3', 'energy'].includes(checkInId) : random() < 0.8;
  const isAnytime = activeAt === startOfDay(date, asker.history().zone);
  const submittedAt = activeAt + (isAnytime ? 7.2 * HOUR_MS : Math.round(1 + random() * 6) * MINUTE_MS);
  const isRating = checkInId === 'energy';
  const isFirstRating = scheduledCheckInId.endsWith('.09:00');
  if (!checkIn || !question || !answers || submittedAt > asker.now()) return [];
  if (checkInId === 'weight' || (isToday && isRating && !isFirstRating)) return [];
  const note = isRating && random() < 0.25 ? NOTES[Math.floor(random() * NOTES.length)] : null;
  return [
    {
      id: `answer.${scheduledCheckInId}`,
      questionId: question.id,
      submittedAt,
      numericAnswer: isRating ? 2 + Math.floor(random() * 4) : 1,
      textAnswer: note,
      scheduledCheckInId,
      checkIn,
    },
  ];
}

/** The member's answers of the days, those of the app over those of the sample. */
export function answersBetween(asker: Asker, from: string, to: string): CheckInGetResponsesResult[] {
  const { member, world, now, history } = asker;
  const { zone } = history();
  const written = world.diary(member.id).checkInAnswers;
  const earliest = dayOf(world.written.begun - (member.daysWithSensor - 1) * DAY_MS, zone);
  const planned: CheckInGetResponsesResult[] = [];
  const today = dayOf(now(), zone);
  for (let date = from > earliest ? from : earliest; date <= to && date <= today; date = addDays(date, 1))
    if (member.daysWithSensor)
      planned.push(
        ...occurrencesOf(asker, date).flatMap((occurrence) => sampleAnswer(asker, date, occurrence)),
      );
  const own = Object.values(written).flatMap((answer) => answer ?? []);
  return [...planned.filter(({ id }) => !(id in written)), ...own]
    .filter(({ submittedAt }) => {
      const date = dayOf(submittedAt, zone);
      return from <= date && date <= to;
    })
    .toSorted((one, other) => one.submittedAt - other.submittedAt);
}
