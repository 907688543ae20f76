/*
 * Checks which keys of a stored payload reach the backend, and that null or unparsable text gives
 * undefined, not an empty object.
 */
import { parsePayloadForRemoteMutation } from './remotePayload';

// Only water loses its source, so SLEEP keeps "watch"; asyncAiProvider is dropped whatever the
// type.
test.each([
  ['WATER_INTAKE', '{"volume":8,"source":"tidera"}', { volume: 8 }],
  ['SLEEP', '{"source":"watch"}', { source: 'watch' }],
  ['FOOD_WITH_MACROS', '{"asyncAiProvider":"OPEN_AI","userEditedTitle":true}', { userEditedTitle: true }],
  ['NOTE', '{}', {}],
  ['NOTE', 'no JSON', undefined],
  ['NOTE', null, undefined],
])('the backend gets of the payload of %s %s', (type, stored, expected) => {
  expect(parsePayloadForRemoteMutation(type, stored)).toEqual(expected);
});
