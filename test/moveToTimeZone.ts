import { runInThisContext } from 'node:vm';

/** Takes the phone into another time zone, as a flight does. A test file has a process object of its own, which the clock does not heed. */
export const moveToTimeZone = (zone: string): void =>
  void runInThisContext(`process.env.TZ = ${JSON.stringify(zone)}`);
