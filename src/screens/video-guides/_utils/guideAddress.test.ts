/*
 * Checks which embed addresses are accepted, where the player may go by itself, and how an aspect
 * ratio is read from text.
 */
import { configuration } from '@/platform/configuration';

import { allowLoomNavigation, parseHowToVideoAspectRatio, validatedLoomEmbedUri } from './guideAddress';

const HOST = configuration.VIDEO_GUIDES_URL;
const ID = '4b1f6c0d9a7e4f33b5d2c8e10f6a7b91';

// An accepted address has to come back unchanged, a refused one as undefined. The path must match
// to the end, so one trailing slash is enough to refuse it.
test.each([
  [`${HOST}/embed/${ID}`, ID, true],
  [`${HOST}/embed/${ID}?hide_owner=true`, ID, true],
  [`${HOST}/embed/${ID}/`, ID, false],
  [`${HOST}/embed/${ID.toUpperCase()}`, ID.toUpperCase(), false],
  [`${HOST}/share/${ID}`, ID, false],
  [`https://elsewhere.test/embed/${ID}`, ID, false],
  [`${HOST}.elsewhere.test/embed/${ID}`, ID, false],
  [`javascript:alert(1)//embed/${ID}`, ID, false],
  ['', ID, false],
])('%s plays: %s, %s', (address, id, plays) =>
  expect(validatedLoomEmbedUri(address, id)).toBe(plays ? address : undefined),
);

test('the player stays with its host', () => {
  expect([`${HOST}/any`, 'about:blank'].every(allowLoomNavigation)).toBe(true);
  expect(['https://elsewhere.test/', 'intent://scan', 'about:config'].some(allowLoomNavigation)).toBe(false);
});

// "16.5 / 9" does not match the pattern, while "16 / 0" matches but has no usable height; both
// give 4 / 3.
test.each<[string | undefined, number]>([
  ['16 / 9', 16 / 9],
  ['9 / 16', 9 / 16],
  ...['16/9', '16 : 9', '16.5 / 9', '16 / 0', undefined].map(
    (text) => [text, 4 / 3] as [string | undefined, number],
  ),
])('%s is %d', (text, ratio) => expect(parseHowToVideoAspectRatio(text)).toBe(ratio));
