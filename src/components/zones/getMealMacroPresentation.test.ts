/*
 * Runs the choice between a macro row and none through a table of flag, state, place and
 * preference.
 */
import { getMealMacroPresentation } from './getMealMacroPresentation';

// The fourth row is the exception to watch: with the flag on, an unreviewed meal keeps its row
// even inside a zone and against the preference.
test.each([
  ['off', 'COMPLETE', 'alone', true, 'macro-row'],
  ['off', 'COMPLETE', 'in zone', true, 'none'],
  ['off', 'UNREVIEWED', 'alone', true, 'none'],
  ['on', 'UNREVIEWED', 'in zone', false, 'macro-row'],
  ['on', 'ANALYZING', 'alone', true, 'none'],
  ['on', 'COMPLETE', 'in zone', true, 'none'],
  ['on', 'COMPLETE', 'alone', false, 'none'],
  ['on', 'COMPLETE', 'alone', true, 'macro-row'],
])(
  'ungrouping %s, a meal that is %s and %s, nutrients wished for: %s',
  (flag, machineState, place, showMacrosPreference, expected) =>
    expect(
      getMealMacroPresentation({
        ungroupZoneTimelineEnabled: flag === 'on',
        machineState,
        isWithinZoneCard: place === 'in zone',
        showMacrosPreference,
      }),
    ).toBe(expected),
);
