import type { CreateService } from '../service';
import { signatureFor } from '../signatureFor';

/** Pictures are sent to the store, and read from it or from the image host, which knows them by their folder. */
const keyIn = (path: string) =>
  path.match(/^\/pictures\/(.+)$/)?.[1] ?? path.match(/^\/image-cdn\/(?:dev\/)?[^/]+\/(.+)\.jpg$/)?.[1];

/** Keeps pictures that are sent to signed addresses. */
export const pictures: CreateService =
  ({ world }) =>
  ({ method, path, query, headers, body }) => {
    const encoded = keyIn(path);
    if (!encoded) return undefined;
    const key = decodeURIComponent(encoded);
    return {
      name: `${method} picture`,
      answer() {
        if (method === 'PUT') {
          if (query.get('signature') !== signatureFor(key)) return { status: 403 };
          const type = headers['content-type'] ?? 'image/jpeg';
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
