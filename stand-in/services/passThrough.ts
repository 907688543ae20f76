/*
 * Serves two paths: POST /auth/passthrough, which turns a bearer token and a `redirectUrl` into a
 * page for that member, and /elsewhere, which stands for another site. The token is checked by
 * `whoHas` when the answer is made, and an unknown one gets a page with status 401. Both paths
 * build their HTML with `page`, which adds the shared commands.
 */
import { messagePage } from '../messagePage';
import type { CreateService } from '../service';

const MESSAGES: Record<string, object> = {
  'Go back': { command: 'goBack' },
  Enroll: { command: 'openEnrollmentInBrowser', data: { url: '/pro/clients/join?token=sample' } },
  'Enroll elsewhere': {
    command: 'openEnrollmentInBrowser',
    data: { url: 'https://example.com/pro/clients/join' },
  },
};

/**
 * The caller's messages are spread last, so one with the same label replaces the shared one.
 */
const page = (title: string, messages = {}) => messagePage(title, { ...MESSAGES, ...messages });

/** Gives a member's page of the web app to whoever brings the member's token. "/elsewhere" is led on to another site. */
export const passThrough: CreateService =
  ({ whoHas, world }) =>
  ({ method, path, headers, body }) => {
    const token = headers.authorization?.replace('Bearer ', '') ?? '';
    if (path === '/elsewhere')
      return {
        name: 'another site',
        variables: { hasToken: token !== '' },
        answer: () => ({ type: 'text/html', body: page('Elsewhere') }),
      };
    if (path !== '/auth/passthrough' || method !== 'POST') return undefined;
    const { redirectUrl }: { redirectUrl: string } = JSON.parse(body.toString());
    return {
      name: 'pass-through',
      variables: { redirectUrl },
      answer() {
        const member = whoHas(token);
        if (!member) return { status: 401, type: 'text/html', body: page('Who are you?') };
        // An answer with a location and no status is sent as 303, which the client follows with a
        // GET.
        if (redirectUrl === '/elsewhere')
          return { location: `http://127.0.0.1:${headers.host?.split(':')[1] ?? 80}/elsewhere` };
        // Whoever opens the agreement agrees.
        if (redirectUrl === '/consent')
          world.change(({ userValues }) => {
            // The spread keeps the member's other values, and adds nothing when there are none
            // yet.
            userValues[member.id] = { ...userValues[member.id], study_consent: true };
          });
        const document = { url: `http://${headers.host}/blog/sleep`, filename: 'results.html' };
        const messages = { 'Download a document': { command: 'downloadDocument', data: document } };
        return { type: 'text/html', body: page(`${redirectUrl} of ${member.firstName}`, messages) };
      },
    };
  };
