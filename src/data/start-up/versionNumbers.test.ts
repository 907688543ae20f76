/*
 * Each row parses both versions and compares them; '4.12' has no patch, which becomes NaN, so even
 * 4.12.0 counts as unsupported against it.
 */
import { checkIsVersionSupported, parseVersionNumber } from './versionNumbers';

test.each([
  ['4.12.0', '4.11.9', true],
  ['4.12.0', '4.12.1', false],
  ['4.12.1', '4.12.1', true],
  ['5.0.0', '4.20.3', true],
  ['4.12.0', '4.12', false],
])('%s where %s is the oldest served: %s', (current, minimum, isSupported) => {
  const [own, oldest] = [current, minimum].map(parseVersionNumber);
  expect(checkIsVersionSupported(own!, oldest!)).toBe(isSupported);
});
