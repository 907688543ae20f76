import { randomUUID } from 'node:crypto';

import { SAMPLE_MEMBERS } from '../sample/members';
import type { Answer, CreateService } from '../service';

const LINE = '/messages/';
const LONGEST_WAIT_MS = 4 * 60_000; // a browser gives up after five minutes

/**
 * Plays the messaging service for the app in a browser, which asks for its next message and holds the line.
 *
 * `curl -d '{"title": "Hi", "data": {"url": "…"}, "isTap": true}' localhost:4000/messages` sends one to Ann, or to
 * another `email` or `token`; with `isTap` as if she had tapped it. `{"renew": true}` gives her phone another token.
 */
export const messages: CreateService = ({ world }) => {
  const waiting = new Map<string, (answer: Answer) => void>();
  const unsent = new Map<string, object[]>();

  function send(token: string, message: object): void {
    const take = waiting.get(token);
    waiting.delete(token);
    if (take) take({ body: message });
    else unsent.set(token, [...(unsent.get(token) ?? []), message]);
  }

  const tokensOf = (memberId?: string) =>
    Object.entries(world.written.pushTokens).flatMap(([token, owner]) => (owner === memberId ? [token] : []));
  const withId = (message: object) => ({ id: randomUUID(), data: {}, ...message });
  world.push = (memberId, message) => tokensOf(memberId).forEach((token) => send(token, withId(message)));

  const hold = (token: string) =>
    new Promise<Answer>((answer) => {
      const next = unsent.get(token)?.shift();
      if (next) return answer({ body: next });
      waiting.set(token, answer);
      setTimeout(() => answer({ status: 204 }), LONGEST_WAIT_MS).unref();
    });

  /** The phone gives up its address, whoever it is registered for. */
  function forget(token: string): Answer {
    world.change(({ pushTokens }) => delete pushTokens[token]);
    waiting.get(token)?.({ status: 204 });
    waiting.delete(token);
    unsent.delete(token);
    return { status: 204 };
  }

  return ({ method, path, body }) => {
    if (path.startsWith(LINE)) {
      const token = path.slice(LINE.length);
      if (method === 'GET') return { answer: () => hold(token) };
      if (method === 'DELETE') return { name: 'give up address', answer: () => forget(token) };
    }
    if (method !== 'POST' || path !== '/messages') return undefined;
    return {
      answer() {
        const { email = 'ann@example.com', token, renew, ...message } = JSON.parse(body.toString());
        const member = SAMPLE_MEMBERS.find((sample) => sample.email === email);
        const tokens = token ? [token] : tokensOf(member?.id);
        const news = renew ? { newToken: randomUUID() } : withId(message);
        for (const known of tokens) send(known, news);
        return { body: { sentTo: tokens.length } };
      },
    };
  };
};
