import { SAMPLE_MEMBERS } from '../sample/members';
import type { CreateService } from '../service';

/** Gives a member a glucose reading, by default Ann and now: `curl -d '{"value": 55}' localhost:4000/readings`. */
export const readings: CreateService =
  ({ world, now }) =>
  ({ method, path, body }) => {
    if (method !== 'POST' || path !== '/readings') return undefined;
    return {
      answer() {
        const { email = 'ann@example.com', value, time = now() } = JSON.parse(body.toString());
        const member = SAMPLE_MEMBERS.find((sample) => sample.email === email);
        if (!member || typeof value !== 'number') return { status: 400, body: 'A known email and a value' };
        world.change(() => world.diary(member.id).readings.push({ time, value }));
        return { status: 204 };
      },
    };
  };
