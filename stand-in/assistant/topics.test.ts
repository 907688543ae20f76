/*
 * Asks the assistant questions and checks the wording of its replies, without a server. Each case
 * sets a member's readings, gathers the facts at a fixed noon, and picks the first topic that
 * fits, with the help for a low in front. The pieces that are tool calls are dropped and never
 * run, so no case writes a log.
 */
import { MINUTE_MS } from '../sample/calendar';
import { createHistory } from '../sample/history';
import { SAMPLE_MEMBERS } from '../sample/members';
import { createWorld } from '../world';
import { helpWithLow } from './describeGlucose';
import { gatherFacts } from './facts';
import { inHours } from './texts';
import { TOPICS } from './topics';

/**
 * A Wednesday, which the test of the week relies on.
 */
const NOON = Date.parse('2026-05-20T12:00:00Z');

/** Asks as Ben, whose sensor has sent these values, every five minutes until now. */
function ask(text: string, values: number[]): string {
  const now = () => NOON;
  // This member has no sensor days of their own, so the readings set below are the ones that
  // count.
  const member = SAMPLE_MEMBERS.find(({ daysWithSensor }) => !daysWithSensor);
  if (!member) throw new Error('Ben is missing');
  const world = createWorld(1, now);
  // Reversed so that the index counts back from now: [64, 58] becomes 64 at 11:55 and 58 at 12:00.
  // The second reversal restores the order from old to new, in which the last reading is the
  // newest.
  world.diary(member.id).readings = values
    .toReversed()
    .map((value, index) => ({ value, time: NOON - 5 * index * MINUTE_MS }))
    .toReversed();
  const historyAt = createHistory(world);
  const asker = { member, world, now, address: '', history: () => historyAt(member, NOON) };
  const facts = gatherFacts(asker);
  const topic = TOPICS.find(({ asks }) => asks.test(text));
  const pieces = [...helpWithLow(facts), ...(topic?.answer({ text, facts, asker }) ?? [])];
  return pieces.filter((piece) => typeof piece === 'string').join('');
}

/**
 * 98 lies within the target, so these readings add neither a low nor a high.
 */
const steady = (count: number) => Array.from({ length: count }, () => 98);
const TODAY = 'How was my glucose today?';

// Apart from the single hour, each case has 140 readings, enough to keep the note about missing
// readings out. The last column holds words that must not appear, such as praise or a walk on a
// day with a low.
test.each([
  ['a calm day', [...steady(140)], /calm day so far/, /low|only/],
  ['an hour of readings', steady(12), /readings for only 1 h 0 min/, /calm/],
  ['a low that is over', [...steady(100), 43, 43, ...steady(38)], /43 mg\/dL at .* doctor/, /calm|Take 15/],
  ['a high and a low', [...steady(80), 43, ...steady(30), 210, ...steady(28)], /43 mg\/dL/, /calm|walk/],
  ['a very high value', [...steady(100), 290, ...steady(39)], /very high: tell your doctor/, /calm|walk/],
  ['a low now', [...steady(138), 64, 58], /^\*\*Take 15 grams of sugar now/, /calm|sensor/],
])('%s is told as what it is', (_, values, said, unsaid) => {
  // Every case asks the same question, so differences come from the readings alone.
  const answer = ask(TODAY, values);
  expect(answer).toMatch(said);
  expect(answer).not.toMatch(unsaid);
});

test('a low now comes before any other answer, and a past one belongs to the week', () => {
  expect(ask('How did I sleep?', [64, 58])).toMatch(/^\*\*Take 15 grams/);
  // Twenty readings follow the 52, so it lies 100 minutes back and is no longer the newest.
  expect(ask('How was my week?', [...steady(20), 52, ...steady(20)])).toMatch(/52 mg\/dL on Wednesday at/);
});

test('an hour never has sixty minutes left over', () => {
  expect([419.6, 50].map(inHours)).toEqual(['7 h 0 min', '50 min']);
});

// An "m" alone means metres, so "1500 m" falls back to 30 minutes and the reply asks for a
// correction. The "$" after the half hour checks that no such request follows. A "low" is a meal
// only as part of a food's name.
test.each([
  ['I ran 5 km', /^Well done! I have logged \*\*30 minutes\*\* for you\. Change it/],
  ['I ran 1500 m', /\*\*30 minutes\*\* for you\. Change it/],
  ['I ran 1500 m in 7 min', /\*\*7 minutes/],
  ['log a run of 1 h 20 min', /\*\*80 minutes/],
  ['log a run of 1h 20m', /\*\*80 minutes/],
  ['I walked for half an hour at 7', /\*\*30 minutes\*\* for you\.$/],
  ['I just had a bad low', /There are no|readings/],
  ['I had a low-fat yogurt', /^I have logged/],
])('%s', (text, answer) => {
  expect(ask(text, [98])).toMatch(answer);
});
