import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

const LONGEST_MS = 60_000;

/** Waits for what no locator can wait for. */
export async function until(isTrue, what = String(isTrue)) {
  const end = Date.now() + LONGEST_MS;
  while (!(await isTrue())) {
    assert.ok(Date.now() < end, `It has not come about: ${what}`);
    await pause(50);
  }
}

/** Where a view lies once it has come to rest. */
export async function restingPlace(locator) {
  const places = [];
  await until(async () => {
    places.push(await locator.boundingBox());
    const [last, ...others] = places.slice(-4).map((place) => JSON.stringify(place));
    return others.length === 3 && last !== 'null' && others.every((place) => place === last);
  }, `${locator} has come to rest`);
  return places.at(-1);
}
