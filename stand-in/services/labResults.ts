import type { CreateService } from '../service';

/** Lets Ann's latest lab results arrive now, some of them still on their way: `curl -d '{"pending": 12}' localhost:4000/lab-results`. */
export const labResults: CreateService =
  ({ world, now }) =>
  ({ method, path, body }) => {
    if (method !== 'POST' || path !== '/lab-results') return undefined;
    return {
      answer() {
        const { pending = 0 } = JSON.parse(body.toString());
        world.change((written) => (written.newLabResults = { at: now(), pending }));
        return { status: 204 };
      },
    };
  };
