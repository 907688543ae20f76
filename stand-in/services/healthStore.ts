import { phoneRecords } from '../sample/phoneRecords';
import type { CreateService } from '../service';

const PATH = '/health-store/';

/** Plays the health store of a phone for the app in a browser: what was recorded of one kind between two moments. */
export const healthStore: CreateService = ({ world, now }) => {
  const recordsOf = phoneRecords(world);
  return ({ method, path, query }) => {
    if (method !== 'GET' || !path.startsWith(PATH)) return undefined;
    return {
      answer() {
        const [from, to] = [Number(query.get('from')), Math.min(Number(query.get('to')), now())];
        return { body: recordsOf(path.slice(PATH.length), from, to, query.get('zone') ?? 'UTC') };
      },
    };
  };
};
