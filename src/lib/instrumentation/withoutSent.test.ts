/*
 * Shows that repeated text and numbers are cut out, while a photo of 110,000 characters does not
 * break the pattern.
 */
import { withoutSent } from './withoutSent';

test('a refusal loses what it repeats of the request, also of one that holds a photo', () => {
  const sent = { input: { imageBase64: 'iVBORw0KGgo'.repeat(10_000), note: 'with Lou', weight: 162.7 } };
  expect(withoutSent('No such note: "with Lou", 162.7', sent)).toBe('No such note: "…", …');
  expect(withoutSent('Internal server error', sent)).toBe('Internal server error');
});
