/*
 * Takes in pictures by PUT under /pictures/ and hands them out again for other methods. The sender
 * must bring the signature that signatureFor makes for the same key, and the bytes are kept as
 * base64 in the shared world together with their type.
 */
import { createHmac } from 'node:crypto';

import type { Service } from './service';
import type { World } from './world';

/** The signature with which a picture may be sent under this key. */
export const signatureFor = (key: string) => createHmac('sha256', 'pictures').update(key).digest('hex');

/** Keeps pictures that are sent to signed addresses. */
export function createPictureStore(world: World): Service {
  return ({ method, path, query, headers, body }) => {
    if (!path.startsWith('/pictures/')) return undefined;
    // The signature belongs to the decoded key, not to its escaped form in the path.
    const key = decodeURIComponent(path.slice('/pictures/'.length));
    return {
      name: `${method} picture`,
      answer() {
        if (method === 'PUT') {
          if (query.get('signature') !== signatureFor(key)) return { status: 403 };
          const type = headers['content-type'] ?? 'image/jpeg';
          // A second picture under the same key replaces the first.
          world.change(({ pictures }) => (pictures[key] = { type, base64: body.toString('base64') }));
          return {};
        }
        const picture = world.written.pictures[key];
        return picture
          ? { type: picture.type, body: Buffer.from(picture.base64, 'base64') }
          : { status: 404 };
      },
    };
  };
}
