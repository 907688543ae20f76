/*
 * Runs real hosts against the real store on a fake clock, so that delays and showing times can be
 * checked to the millisecond.
 */
import { act, render, screen } from '@testing-library/react-native';

import { resetMemberData } from '@/lib/memberData';

import { TideraToastInstance } from './TideraToastInstance';
import { Toast } from './Toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` lets React draw what the timers changed before the test looks.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const show = (options: Parameters<typeof Toast.show>[0]) => act(() => Toast.show(options));

test('a second toast stays its full time', () => {
  render(<TideraToastInstance />);
  show({ text1: 'Meal saved' });
  pass(3000);
  show({ text1: 'Meal saved' });
  // Now 6400 ms in: past the first toast's end at 3500, and 100 short of the second's at 6500.
  pass(3400);
  expect(screen.getByText('Meal saved')).toBeVisible();
  pass(100);
  expect(screen.queryByText('Meal saved')).toBeNull();
});

test('a toast waits for its delay and, when asked to, stays until it is closed', () => {
  render(<TideraToastInstance />);
  show({ text1: 'Offline', autoHide: false, delay: 500 });
  pass(499);
  expect(screen.queryByText('Offline')).toBeNull();
  // Far beyond the default of 3500, so only `autoHide: false` can have kept it.
  pass(60_000);
  expect(screen.getByText('Offline')).toBeVisible();
  act(Toast.hide);
  expect(screen.queryByText('Offline')).toBeNull();
});

test('of several hosts the newest one draws', () => {
  const older = render(<TideraToastInstance />);
  const newest = render(<TideraToastInstance />);
  show({ text1: 'Meal saved' });
  expect(newest.getByText('Meal saved')).toBeVisible();
  expect(older.queryByText('Meal saved')).toBeNull();
  // The toast stays in the store; the older host is last in the list again and draws it.
  newest.unmount();
  expect(older.getByText('Meal saved')).toBeVisible();
});

test('a sign-out takes away the toast on view and calls off those that wait', async () => {
  render(<TideraToastInstance />);
  show({ text1: 'Meal saved', delay: 500 });
  show({ text1: 'Symptoms saved' });
  await act(resetMemberData);
  expect(screen.queryByText('Symptoms saved')).toBeNull();
  // The waiting timer still fires, but the count of sign-outs it noted no longer matches.
  pass(500);
  expect(screen.queryByText('Meal saved')).toBeNull();
});
