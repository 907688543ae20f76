/*
 * Runs the summary query through the whole backend, with a dose answer placed in the diary
 * beforehand, and checks that the dose is named only after the positive answer.
 */
import { createBackend } from '../backend';
import { CHECK_INS } from '../sample/checkInCatalogue';
import { createHistory } from '../sample/history';
import { SAMPLE_MEMBERS } from '../sample/members';
import { createWorld } from '../world';

test.each([
  ['Taken', 1, 'You have logged food, your dose, and your weight today.'],
  ['Not started', -2, 'You have logged food and your weight today.'],
])('after the answer "%s" the summary names what is logged', async (_, numericAnswer, said) => {
  // A fixed clock keeps the days steady. In UTC this is already midnight of 21 May, while the dose
  // belongs to 20 May.
  const now = () => Date.parse('2026-05-20T20:00:00-04:00');
  const member = SAMPLE_MEMBERS.find(({ takesGLP1 }) => takesGLP1);
  if (!member) throw new Error('Cleo is missing');
  const world = createWorld(1, now);
  const backend = createBackend({ whoHas: () => member, historyAt: createHistory(world), world, now });
  const checkIn = CHECK_INS.find(({ id }) => id === 'glp1-medication');
  if (!checkIn) throw new Error('The check-in is missing');
  // Written straight to the diary, so the test does not depend on the mutation that stores
  // answers.
  world.diary(member.id).checkInAnswers.dose = {
    id: 'dose',
    checkIn,
    questionId: 'glp1-dose',
    submittedAt: now(),
    scheduledCheckInId: 'glp1-medication.2026-05-20.09:00',
    numericAnswer,
  };
  const body = Buffer.from(JSON.stringify({ query: '{ glp1TodaySummary { insight } }' }));
  const call = { method: 'POST', path: '/graphql', query: new URLSearchParams(), headers: {}, body };
  // Searches the whole response as text, so an error in place of the data fails as well.
  expect(JSON.stringify(await backend(call)?.answer())).toContain(said);
});
