import { leaveBreadcrumb } from '@/lib/instrumentation/breadcrumbs';

import { getStories, getStory, type StoryParameters } from './client';

/** Reads that follow one another within this time go out as one. */
const WAIT_MS = 100;

interface Waiting {
  resolve: (story: unknown) => void;
  reject: (error: unknown) => void;
}

const timers = new Map<string, ReturnType<typeof setTimeout>>();
const callers = new Map<string, Waiting[]>();
let wantedUuids = new Set<string>();

function debounce(key: string, action: () => void): void {
  clearTimeout(timers.get(key));
  const run = () => {
    timers.delete(key);
    action();
  };
  timers.set(key, setTimeout(run, WAIT_MS));
}

const waitFor = <Story>(id: string) =>
  new Promise<Story>((resolve, reject) =>
    callers.set(id, [...(callers.get(id) ?? []), { resolve: resolve as Waiting['resolve'], reject }]),
  );

function takeCallers(id: string): Waiting[] {
  const waiting = callers.get(id) ?? [];
  callers.delete(id);
  return waiting;
}

/** One story by its full slug. Everybody who asks meanwhile gets the same answer. */
export function requestStory<Story>(fullSlug: string, parameters?: StoryParameters): Promise<Story> {
  const story = waitFor<Story>(fullSlug);
  debounce(fullSlug, () => {
    getStory(fullSlug, parameters).then(
      (found) => takeCallers(fullSlug).forEach(({ resolve }) => resolve(found)),
      (error) => takeCallers(fullSlug).forEach(({ reject }) => reject(error)),
    );
  });
  return story;
}

async function readWanted(): Promise<void> {
  const uuids = [...wantedUuids];
  wantedUuids = new Set();
  try {
    const found = await getStories<{ uuid: string }>({ by_uuids: uuids.join(',') });
    for (const uuid of uuids) {
      const story = found.find((one) => one.uuid === uuid) ?? null;
      if (!story) leaveBreadcrumb('Storyblok story not found', { metadata: { storyId: uuid } });
      takeCallers(uuid).forEach(({ resolve }) => resolve(story));
    }
  } catch (error) {
    for (const uuid of uuids) takeCallers(uuid).forEach(({ reject }) => reject(error));
  }
}

/** One story by its uuid, read together with others that are asked for at about the same time. Null when there is none. */
export function requestStoryByUuid<Story>(uuid: string): Promise<Story | null> {
  const story = waitFor<Story | null>(uuid);
  wantedUuids.add(uuid);
  debounce('uuids', () => void readWanted());
  return story;
}
