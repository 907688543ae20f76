/*
 * Shows the page on which a Dexcom account is linked, and carries out what its button asks. The
 * pass-through finds the member by access token and writes a link with the member's id and
 * signature into the page. The button posts to that link, which turns the state round in the
 * member's sensor choice.
 */
import { SAMPLE_MEMBERS } from '../sample/members';
import { changeSensor, sensorOf } from '../sample/sensors';
import type { CreateService } from '../service';
import { signatureFor } from '../signatureFor';

const PAGE = '/dexcom/connect';
const LINK = '/dexcom/link';

/** Asks for the change and then has the app close the page. */
const page = (link: string, isLinked: boolean) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>Dexcom</title><body style="font: 17px sans-serif; margin: 24px">
<h1>Dexcom account</h1>
<p>${isLinked ? 'Tidera reads the glucose of this account.' : 'Allow Tidera to read your glucose?'}</p>
<p><button style="font: inherit; padding: 12px 24px">${isLinked ? 'Disconnect' : 'Allow'}</button></p>
<script>
  const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
  document.querySelector('button').onclick = async ({ target }) => {
    await fetch('${link}', { method: 'POST' });
    target.disabled = true;
    target.textContent = 'Done';
    app.postMessage(JSON.stringify({ command: 'goBack' }));
  };
</script>`;

/** The page of the web app on which a member links a Dexcom account, or parts from it. */
export const dexcomAccount: CreateService =
  ({ now, whoHas, world }) =>
  ({ method, path, query, headers, body }) => {
    if (method !== 'POST') return undefined;
    if (path === LINK)
      return {
        name: 'Dexcom account',
        answer() {
          const member = SAMPLE_MEMBERS.find(({ id }) => id === query.get('member'));
          // The script of the page sends no access token, so the signature has to match the member
          // named in the link. An unknown member gets the same 403.
          if (!member || query.get('signature') !== signatureFor(member.id)) return { status: 403 };
          // Read when the button is pressed and not taken from the page, so each post reverses the
          // state it finds.
          const isLinked = sensorOf(member, world).linked === 'dexcom';
          // The change is spread over the old choice, so unlinkedAt is named even when undefined:
          // left out, the time of an earlier parting would stay.
          changeSensor(
            member,
            world,
            isLinked ? { linked: null, unlinkedAt: now() } : { linked: 'dexcom', unlinkedAt: undefined },
          );
          return { status: 204 };
        },
      };
    // The path is compared first, so that bodies meant for other services are not parsed here.
    if (path !== '/auth/passthrough' || JSON.parse(body.toString()).redirectUrl !== PAGE) return undefined;
    return {
      name: 'pass-through',
      variables: { redirectUrl: PAGE },
      answer() {
        const member = whoHas(headers.authorization?.replace('Bearer ', '') ?? '');
        if (!member) return { status: 401 };
        // Built from the host of the request, so the button reaches the server under the address
        // that the app used.
        const link = `http://${headers.host}${LINK}?member=${member.id}&signature=${signatureFor(member.id)}`;
        return { type: 'text/html', body: page(link, sensorOf(member, world).linked === 'dexcom') };
      },
    };
  };
