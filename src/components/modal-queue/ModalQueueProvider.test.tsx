/*
 * Tests the queue through small windows that show their name when it is their turn and dismiss
 * themselves when pressed. Time is faked, so the wait between windows and the 72 hours of the
 * promotion budget pass at once. The app's return to the foreground is played by calling the
 * captured AppState listeners.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';

import { MeContext } from '@/data/user/useMe';
import { useUserValueStore } from '@/data/user/userValueStore';
import { useAnnouncementBudget } from '@/navigation/core/useAnnouncementBudget';
import { useModalQueue } from '@/navigation/core/useModalQueue';
import { noMember } from '@test/noMember';

import { ModalQueueProvider } from './ModalQueueProvider';

jest.mock('@/data/backend/cacheClient', () => ({ cacheClient: { mutate: async () => ({ data: {} }) } }));

const HOUR = 60 * 60 * 1000;
const NOW = new Date('2025-06-02T12:00:00Z').getTime();

interface WindowProps {
  name: string;
  wants?: boolean;
  countedPromo?: boolean;
}

function Window({ name, wants = true, countedPromo = false }: WindowProps) {
  const { isVisible, onModalDismiss } = useModalQueue(wants, undefined, { countedPromo });
  return isVisible ? <Text onPress={onModalDismiss}>{name}</Text> : null;
}

const app = (windows: WindowProps[]) => (
  <MeContext value={noMember}>
    <ModalQueueProvider>
      {windows.map((props) => (
        <Window key={props.name} {...props} />
      ))}
    </ModalQueueProvider>
  </MeContext>
);
/**
 * Even a single millisecond matters: the provider changes its list in a timeout of 0, so nothing
 * is shown before the timers run.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);

let states: ((state: AppStateStatus) => void)[];
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  states = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    states.push(listener);
    return { remove: () => {} };
  });
  // The store outlives a test, and a promotion recorded in one would hold back those of the next.
  useUserValueStore.setState({ values: {} });
});
afterEach(() => jest.useRealTimers());

test('the second window waits until the first has been gone for a while, or was dismissed', () => {
  const { rerender } = render(app([{ name: 'A' }, { name: 'B' }, { name: 'C' }]));
  pass(1);
  expect(shown()).toEqual(['A']);
  // A window that merely stops wanting to show keeps its place for about 1200 ms: after 1199
  // nothing is shown, and 2 ms later B is. A dismissal, as of B below, frees the place at once.
  rerender(app([{ name: 'A', wants: false }, { name: 'B' }, { name: 'C' }]));
  pass(1199);
  expect(shown()).toEqual([]);
  pass(2);
  expect(shown()).toEqual(['B']);
  fireEvent.press(screen.getByText('B'));
  pass(1);
  expect(shown()).toEqual(['C']);
});

test('a promotion waits 72 hours after the last one, lets others pass, and then counts itself', () => {
  // 71 hours are less than 72, so the promotion is held back although it stands first.
  useUserValueStore.setState({ values: { last_promo_shown_at: { shownAt: NOW - 71 * HOUR } } });
  const { rerender } = render(app([{ name: 'Promo', countedPromo: true }, { name: 'Other' }]));
  pass(1);
  expect(shown()).toEqual(['Other']);
  rerender(app([{ name: 'Promo', countedPromo: true }]));
  // The 72 hours are now over, but the provider reads the clock anew only when the app returns to
  // the foreground, so the promotion still waits.
  pass(HOUR);
  expect(shown()).toEqual([]);

  act(() => states.forEach((tell) => ['background' as const, 'active' as const].forEach(tell)));
  expect(shown()).toEqual(['Promo']);
  // Recording itself starts a new wait, yet the promotion stays on screen because it has already
  // been marked as shown.
  expect(useUserValueStore.getState().values.last_promo_shown_at).toEqual({ shownAt: Date.now() });
});

test('without a provider a window shows when it wants to, but nobody can ask for the budget', () => {
  render(<Window name="A" />);
  expect(shown()).toEqual(['A']);
  const Asking = () => String(useAnnouncementBudget().isPromoHeldBack);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<Asking />)).toThrow('must be used within a ModalQueueProvider');
});
