/*
 * Checks when the permission gate shows its children, using mocked answers for the camera
 * permission and a replayed app state. Each test sets the answers, renders, lets the promises
 * settle and then looks for the child text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import * as cameraPermission from '@/platform/camera/cameraPermission';
import type { Permission } from '@/platform/permission';
import * as settings from '@/platform/settings';

import { CameraPermissionsHandler } from './CameraPermissionsHandler';

jest.mock('@/platform/camera/cameraPermission');
jest.mock('@/platform/settings');

const { checkCameraPermission, requestCameraPermission } = jest.mocked(cameraPermission);
const openSettings = jest.spyOn(settings, 'openSettings');
/**
 * Records the listeners that get registered, so that moveTo can call them by hand.
 */
const listen = jest.spyOn(AppState, 'addEventListener');

async function show(permission: Permission, answer: Permission) {
  // Both answers are set before the render, because the check starts in an effect on mount.
  checkCameraPermission.mockResolvedValue(permission);
  requestCameraPermission.mockResolvedValue(answer);
  render(
    <CameraPermissionsHandler>
      <Text>Camera</Text>
    </CameraPermissionsHandler>,
  );
  // An empty async act lets the pending promises and their state updates finish before the
  // assertions.
  await act(async () => {});
}

const moveTo = (state: 'background' | 'active') =>
  act(async () => listen.mock.calls.forEach(([event, listener]) => event === 'change' && listener(state)));
async function leaveAndReturn() {
  await moveTo('background');
  await moveTo('active');
}

// Columns are the checked status, the answer to a request, whether the child shows and how often
// the request is made. Only a denied status leads to a request; limited counts as allowed, and
// blocked is never asked, even where the answer would be granted.
test.each<[Permission, Permission, boolean, number]>([
  ['granted', 'blocked', true, 0],
  ['denied', 'limited', true, 1],
  ['denied', 'denied', false, 1],
  ['blocked', 'granted', false, 0],
])('%s and then %s: shown %s, asked %d times', async (permission, answer, isShown, times) => {
  // The cases share one mock, so its calls are cleared to keep the counts apart.
  requestCameraPermission.mockClear();
  await show(permission, answer);
  expect(Boolean(screen.queryByText('Camera'))).toBe(isShown);
  expect(requestCameraPermission).toHaveBeenCalledTimes(times);
});

test('a camera that is allowed in the settings shows at the return', async () => {
  await show('blocked', 'blocked');
  checkCameraPermission.mockResolvedValue('granted');
  // A return without the button doesn't pick up the new status. Only after the settings were
  // opened from here does the next return show the child.
  await leaveAndReturn();
  expect(screen.queryByText('Camera')).toBeNull();

  fireEvent.press(screen.getByText('Try again'));
  expect(openSettings).toHaveBeenCalled();
  await leaveAndReturn();
  expect(screen.getByText('Camera')).toBeTruthy();
});
