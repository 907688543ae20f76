/*
 * Serves GET /pro/clients/join as a page built by `messagePage` from labelled commands, and leaves
 * other calls to the next service. The token from the address goes into both enrollment commands,
 * once as it is and once with "-other" behind it.
 */
import { messagePage } from '../messagePage';
import type { CreateService } from '../service';

const PATH = '/pro/clients/join';
/**
 * Encoding keeps the token in one piece within the address: "a&b" becomes "a%26b".
 */
const enrol = (token: string) => ({
  command: 'openEnrollmentInBrowser',
  data: { url: `${PATH}?token=${encodeURIComponent(token)}` },
});

/** The web app's page on which a person accepts the invitation of a professional. */
export const invitation: CreateService =
  () =>
  ({ method, path, query, headers }) => {
    if (method !== 'GET' || path !== PATH) return undefined;
    const token = query.get('token') ?? '';
    const messages = {
      Accept: { command: 'invitationAccepted' },
      'Go back': { command: 'goBack' },
      'Enroll in the browser': enrol(token),
      'Enroll with another invitation': enrol(`${token}-other`),
    };
    const otherSite = `http://127.0.0.1:${headers.host?.split(':')[1] ?? 80}${PATH}`;
    const body = messagePage(
      'Join',
      messages,
      `<p><a href="${otherSite}">The same page of another site</a></p>`,
    );
    return { name: `GET ${PATH}`, answer: () => ({ type: 'text/html', body }) };
  };
