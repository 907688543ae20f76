/*
 * Checks which texts from the join page become a wish and which are dropped, running each row
 * through `readInvitationMessage` with a page address built from its `pageUrl`.
 */
import { readInvitationMessage } from './readInvitationMessage';

const SITE = 'http://stand-in.test';
const enrol = (url?: string) => JSON.stringify({ command: 'openEnrollmentInBrowser', data: { url } });
const own = `${SITE}/pro/clients/join?token=abc`;

// An enrolment must match the join path and the token exactly: "abd" fails against "abc", and so
// does a host that merely begins like the site's. An empty token in the address does not match an
// absent one.
test.each([
  ['the invitation itself', enrol(own), SITE, 'abc', { command: 'openEnrollmentInBrowser', url: own }],
  ['another token', enrol(`${SITE}/pro/clients/join?token=abd`), SITE, 'abc', undefined],
  ['another path', enrol(`${SITE}/pro/clients/join/x?token=abc`), SITE, 'abc', undefined],
  ['another host', enrol('http://stand-in.test.evil/pro/clients/join?token=abc'), SITE, 'abc', undefined],
  ['no address', enrol(), SITE, 'abc', undefined],
  ['an invitation without a token', enrol(`${SITE}/pro/clients/join?token=`), SITE, undefined, undefined],
  ['acceptance', '{"command":"invitationAccepted"}', SITE, 'abc', { command: 'invitationAccepted' }],
  ['acceptance by another site', '{"command":"invitationAccepted"}', 'http://evil.test', 'abc', undefined],
  ['an unknown command', '{"command":"signOut"}', SITE, 'abc', undefined],
  ['no JSON', 'hello', SITE, 'abc', undefined],
])('%s', (_, text, pageUrl, token, wish) =>
  expect(readInvitationMessage(text, `${pageUrl}/pro/clients/join`, token)).toEqual(wish),
);
