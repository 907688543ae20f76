/*
 * Runs the non-food logging form inside real navigation and against the database, with the alert
 * and the camera mocked. Each test opens the form through the navigation ref, as a link would, and
 * then checks the screen, the current route or the stored rows. Between them they cover a log that
 * arrives late, a deleted log, leaving with unsaved text, and saving a photo with its note.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { ImagesSchema } from '@/data/dbConfig/ImagesSchema';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { MeProvider } from '@/data/user/MeProvider';
import { insert } from '@/lib/database/operations';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import { alert } from '@/platform/alert';
import { withStandIn } from '@test/withStandIn';

import { LoggingNonFood } from './LoggingNonFood';

// The mock never answers, so a question put to the member stays open and the form stays where it
// is.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

/**
 * The `mock` prefix is required: Jest hoists `jest.mock` above this line and refuses factories
 * that use outer variables named otherwise.
 */
let mockTakePhoto: (image: object) => void;
jest.mock('@/components/camera/CameraWithCameraRollSelector', () => ({
  // Renders nothing and only hands out its callback, so `mockTakePhoto` can be called once the
  // form has shown the camera, not earlier.
  CameraWithCameraRollSelector({ onImageProvided }: { onImageProvided: typeof mockTakePhoto }) {
    mockTakePhoto = onImageProvided;
    return null;
  },
}));

withStandIn();
const Stack = createStack();
// Half of the forms are timed, for which the phone has more than a test.
beforeAll(() =>
  Object.assign(performance, { mark: () => {}, clearMarks: () => {}, measure: () => ({ duration: 1 }) }),
);

/**
 * The first screen of the stack; being on 'MainTabs' again is how the tests see that the form has
 * closed.
 */
const Today = () => null;

function open(params: object) {
  render(
    <QueryClientProvider client={queryClient}>
      <MeProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen component={Today} name="MainTabs" />
            <Stack.Screen component={LoggingNonFood} name="LoggingNonFood" />
          </Stack.Navigator>
        </NavigationContainer>
      </MeProvider>
    </QueryClientProvider>,
  );
  // The form is pushed on top of the first screen, which leaves it something to go back to.
  act(() => navigationRef.navigate('LoggingNonFood', params));
}

test('a log that was just written elsewhere opens when it arrives, and never as an empty new one', async () => {
  open({ id: 'walk', type: 'EXERCISE' });
  // Checked before the row is written; otherwise the test would not show that the form waits for a
  // missing log.
  await screen.findByText('This log is still on its way');
  expect(screen.queryByText('Save')).toBeNull();
  const log = { id: 'walk', pubId: 'walk', state: 'active', type: 'EXERCISE', note: 'Walk', timestamp: 1e12 };
  // Inside `act` because the write makes the mounted form render again.
  await act(() => database.write((writer) => writer.batch([insert(LogsSchema, log)])));
  await screen.findByDisplayValue('Walk');
});

test('a log that was deleted before is not edited', async () => {
  const log = { id: 'run', pubId: 'run', state: 'deleted', type: 'EXERCISE', note: 'Run', timestamp: 1e12 };
  // Written before the form opens, so the deleted state is there from the start.
  await database.write((writer) => writer.batch([insert(LogsSchema, log)]));
  open({ id: 'run', type: 'EXERCISE' });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MainTabs'));
});

test('a note that is being written gives way to a link after a question, and to the member at once', async () => {
  open({ type: 'NOTE' });
  fireEvent.changeText(await screen.findByPlaceholderText('Feeling tired, stressed, etc.'), 'Slept badly');
  // Two navigations from outside, one to the same form and one away from it, must each raise a
  // question and leave the text untouched.
  act(() => navigationRef.navigate('LoggingNonFood', { type: 'NOTE', note: 'from a link' }));
  act(() => navigationRef.navigate('MainTabs'));
  expect(alert).toHaveBeenCalledTimes(2);
  expect(screen.getByDisplayValue('Slept badly')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('MainTabs');
  // Still two: the member's own press on Close left the form without a third question.
  expect(alert).toHaveBeenCalledTimes(2);
});

test('a photo goes on its way with its note, not before', async () => {
  open({ type: 'NOTE' });
  fireEvent.changeText(await screen.findByPlaceholderText('Feeling tired, stressed, etc.'), 'White tongue');
  fireEvent.press(screen.getByLabelText('Take a photo'));
  // Stands for the camera delivering a picture; it needs the press above, which brings up the
  // mocked camera.
  act(() => mockTakePhoto({ imageInfo: { uri: 'file:///tongue.jpg', timestamp: Date.now() } }));
  await screen.findByLabelText('Remove photo');
  const photos = () => database.query(ImagesSchema).fetch();
  // The photo is already on screen here, yet no image row may exist before Save.
  expect(await photos()).toEqual([]);
  fireEvent.press(screen.getByText('Save'));
  // Saving is asynchronous, so the check repeats until both rows exist. The array demands exactly
  // one image, and the shared `imageKey` ties it to the note.
  await waitFor(async () => {
    const [note] = await database.query(LogsSchema).where({ title: 'White tongue' }).fetch();
    expect(await photos()).toMatchObject([{ imageKey: note?.imageKey }]);
  });
});
