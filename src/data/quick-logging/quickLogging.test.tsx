import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { NutrientsProvider } from '@/data/gql/enums';
import { getAllImages } from '@/data/images/imageQueries';
import { syncImages } from '@/data/images/ImagesSynchronizer';
import * as LogsWriter from '@/data/logs/LogsWriter';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';
import { useSession } from '@/data/session/useSession';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { type Notice, onNotice } from '@/lib/notices';
import { storage } from '@/lib/storage/storage';
import * as alerts from '@/platform/alert';
import * as photos from '@/platform/resizePhoto';
import { withStandIn } from '@test/withStandIn';

import { getLastUsedQuickLogMode } from './quickLogModes';
import { useQuickLoggingWithMacrosState } from './useQuickLoggingWithMacrosState';

jest.mock('@/data/images/preloadImage', () => ({ preloadImage: async () => {} }));
jest.mock('@/data/sync-starts/syncDaysAfterWrite', () => ({ syncDaysAfterWrite: jest.fn() }));
// Unless a test overrides it for one call, each photo is prepared successfully at once.
jest.mock('@/platform/resizePhoto', () => ({ resizePhoto: jest.fn(async () => ({ base64: 'c21hbGw=' })) }));
jest.mock('@/platform/photoFile', () => ({
  photoExists: async () => true,
  sendPhoto: async (body: string, address: string) => (await fetch(address, { method: 'PUT', body })).status,
}));

const standIn = withStandIn();
const alert = jest.spyOn(alerts, 'alert').mockImplementation(() => {});
/**
 * One array for the whole run: it is emptied between tests, not replaced, because the listener
 * holds on to it.
 */
const notices: Notice[] = [];
onNotice((notice) => notices.push(notice));

/**
 * A function, so that each quick() reads the present state; a kept snapshot would miss later
 * changes.
 */
const quick = useQuickLoggingWithMacrosState.getState;
const IMAGE = { uri: 'file:///cache/lunch.jpg', filename: 'lunch.jpg', timestamp: 1 };
const BY = { userId: 'ben', provider: NutrientsProvider.Nutritionix };
const save = () => quick().createLog(BY);
const logs = () => database.query(LogsSchema).fetch();

beforeAll(async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  useSession.setState({ loggedIn: true });
});
beforeEach(async () => {
  await database.write((writer) => writer.reset());
  notices.length = 0;
  alert.mockClear();
  storage.clearAll();
});

test('a photographed meal is on the phone without a network, and reaches the backend once with its photo', async () => {
  // The backend is out of reach from before the log is begun, so whatever the save achieves is
  // done locally.
  standIn().fail({ on: '*', offline: true });
  quick().startNewLog('imageDetect');
  quick().setImage(IMAGE);
  // Two saves at once stand for a double tap. They must end in one notice and one log.
  await Promise.all([save(), save()]);
  expect(notices).toMatchObject([{ text1: 'Meal saved' }]);
  const [log, ...others] = await logs();
  expect(others).toEqual([]);
  expect(log).toMatchObject({
    type: 'FOOD_WITH_MACROS',
    isPendingForSync: true,
    machineState: 'ANALYZING',
    timestamp: quick().logTimestamp,
    title: null,
  });
  expect(await getAllImages()).toMatchObject([{ imageKey: log?.imageKey, localUrl: IMAGE.uri }]);
  // An attempt without a network may fail, but must not lose the log or the photo; the sync after
  // heal() shows that both are still there.
  await syncPendingLogs().catch(() => {});
  await syncImages().catch(() => {});

  standIn().heal();
  // Overlapping syncs must not send the meal twice: the diary below holds exactly one log.
  await Promise.all([syncPendingLogs(), syncPendingLogs(), syncImages()]);
  const [diary] = Object.values(standIn().world.written.diaries);
  expect(Object.values(diary?.logs ?? {})).toMatchObject([{ imageKey: log?.imageKey }]);
  // The picture arrives under the same key that the log names, which is what joins the two.
  expect(Object.keys(standIn().world.written.pictures)).toEqual([log?.imageKey]);
  expect(await getAllImages()).toEqual([]);
  // Once sent, the log is no longer pending and has let go of its copy of the photo.
  expect(await logs()).toMatchObject([{ isPendingForSync: false, asyncAiDetectionBase64Image: null }]);
});

test('a described meal keeps the words as they were typed', async () => {
  quick().startNewLog('aiDescribe');
  quick().setMealDescription(' two eggs ');
  await save();
  // The spaces around the words survive: trimming serves the check for emptiness, not the stored
  // text.
  expect(await logs()).toMatchObject([{ asyncAiDetectionMealDescription: ' two eggs ', imageKey: null }]);
  expect(JSON.parse((await logs())[0]?.payload ?? '')).toMatchObject({ asyncAiProvider: BY.provider });
});

// The second case has a description, but in photo mode it does not stand in for the missing image.
test.each([
  ['aiDescribe', '   ', 'Please provide a description of your meal before saving.'],
  ['imageDetect', 'two eggs', 'Please select an image before saving your meal.'],
] as const)('%s with "%s" alone saves nothing', async (mode, description, advice) => {
  quick().startNewLog(mode);
  quick().setMealDescription(description);
  // Matches the reasons of both refusals, "No meal description provided" and "No image selected".
  await expect(save()).rejects.toThrow(/^No /);
  expect(alert).toHaveBeenCalledWith('Error', advice);
  expect(await logs()).toEqual([]);
  // The refusal releases the saving state and leaves the text, so the member can go on from there.
  expect(quick()).toMatchObject({ isSavingLog: false, mealDescription: description });
});

// The two failures fall on either side of storing the photo: the first comes before it, the second
// after it, when the photo has to be taken back.
test.each([
  [
    'photo that cannot be read',
    () => jest.mocked(photos.resizePhoto).mockRejectedValueOnce(new Error('broken')),
  ],
  [
    'full phone',
    () => jest.spyOn(LogsWriter, 'createLogAndMarkItAsPending').mockRejectedValueOnce(new Error('broken')),
  ],
])('a %s is told, and leaves no photo behind to be uploaded', async (_case, breakSomething) => {
  quick().startNewLog('imageDetect');
  quick().setImage(IMAGE);
  breakSomething();
  await expect(save()).rejects.toThrow('broken');
  expect(notices).toMatchObject([{ type: 'error', text1: 'Error saving meal' }]);
  expect([await logs(), await getAllImages()]).toEqual([[], []]);
  // The image is still the same object, so the member can try again without choosing it anew. The
  // mocks fail once, and the second save goes through.
  expect(quick().image).toBe(IMAGE);
  await save();
  expect(await logs()).toHaveLength(1);
});

test('a photo that is still prepared at a sign-out becomes no meal of the next member', async () => {
  quick().startNewLog('imageDetect');
  quick().setImage(IMAGE);
  // The database is reset while the photo is being prepared, as a sign-out would do, after the
  // save has noted its count of resets.
  jest.mocked(photos.resizePhoto).mockImplementationOnce(async () => {
    await database.write((writer) => writer.reset());
    return { base64: 'c21hbGw=' } as Awaited<ReturnType<typeof photos.resizePhoto>>;
  });
  // Whether this save rejects is left open; what counts is that neither log nor photo remains.
  await save().catch(() => {});
  expect([await logs(), await getAllImages()]).toEqual([[], []]);
});

test('a change of modes tells what is not used, keeps it and is remembered', () => {
  quick().startNewLog('imageDetect');
  quick().setImage(IMAGE);
  quick().setSelectedMode('aiDescribe');
  expect(alert).toHaveBeenCalledWith('Note about mode changes', expect.stringContaining('The photo you'));
  // The photo is kept, but it does not count as unsaved input of the describe mode.
  expect(quick().derived.hasUnsavedChanges).toBe(false);
  expect(getLastUsedQuickLogMode()).toBe('aiDescribe');
  quick().setSelectedMode('imageDetect');
  // Still the one alert from before: no description was typed, so going back leaves nothing
  // unused.
  expect(alert).toHaveBeenCalledTimes(1);
  expect(quick().image).toBe(IMAGE);
});

test('only a changed time counts as input, but not for a change of modes', () => {
  quick().startNewLog('aiDescribe');
  // A time alone belongs to no mode. It is worth keeping, yet a change of modes does not threaten
  // it.
  quick().updateLogTimestamp({ timestamp: 1, changedViaTimePicker: true });
  expect(quick().derived).toMatchObject({ hasUnsavedChanges: true, showAlertBeforeChangingModes: false });
});

test('the end of a closed screen does not clear the meal of the next one', () => {
  jest.useFakeTimers();
  // The closing screen asks for a reset in 500 ms, but a new log begins first and must outlive it,
  // even after 1000 ms.
  quick().reset({ delay: 500 });
  quick().startNewLog('aiDescribe');
  quick().setMealDescription('two eggs');
  jest.advanceTimersByTime(1000);
  expect(quick().mealDescription).toBe('two eggs');
  // With no new log after it, the same call does clear the meal, though not before its 500 ms are
  // over.
  quick().reset({ delay: 500 });
  expect(quick().mealDescription).toBe('two eggs');
  jest.advanceTimersByTime(500);
  expect(quick()).toMatchObject({ mealDescription: '', isInitialized: false });
  jest.useRealTimers();
});
