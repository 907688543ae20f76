/*
 * Renders the lab prompt against mocked hooks whose flags and prompt live in module variables,
 * with the real getLabsPrompt choosing between prompts. Pressing the button writes the flags
 * through mockSetFlags, which at once works out the next prompt, as the app's data would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { subDays } from 'date-fns/subDays';

import { getLabsPrompt, type LabsModalDisplayFlags } from '@/data/labs/labsPrompt';
import type { BottomSheetModalProps } from '@/design-system/sheets/BottomSheetModal';

import { LabsModalRenderer } from './LabsModal';

/**
 * The mock prefix matters: Jest lifts jest.mock above the imports and lets its factories refer to
 * outer variables named this way.
 */
let mockFlags: LabsModalDisplayFlags = {
  discovery_modal_seen: false,
  results_are_in_seen: {},
  time_for_another_test_seen: {},
};
let mockPrompt: ReturnType<typeof getLabsPrompt> = null;
jest.mock('@/data/labs/useLabsModal', () => ({
  useLabsModal: () => ({ prompt: mockPrompt, resultsProgress: null }),
  useLabsModalDisplayFlags: () => [mockFlags, mockSetFlags],
}));
// Draws the children without any animation and never calls onModalShow, so visibility here rests
// on the prompt and on whether it was dismissed.
jest.mock('@/design-system/sheets/BottomSheetModal', () => ({
  BottomSheetModal: ({ children, isVisible }: BottomSheetModalProps) => (isVisible ? children : null),
}));
jest.mock('@apollo/client/react', () => ({
  ...jest.requireActual('@apollo/client/react'),
  useMutation: () => [async () => {}],
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

/**
 * Drawn 95 days ago with results 2 days old, so both the news and the reminder are due.
 */
const visit = {
  id: 'visit',
  status: 'results_completed',
  visitTimestamp: subDays(Date.now(), 95).getTime(),
  resultsTimestamp: subDays(Date.now(), 2).getTime(),
};
function mockSetFlags(flags: LabsModalDisplayFlags) {
  mockFlags = flags;
  mockPrompt = getLabsPrompt({ visits: [visit], flags, daysFromFirstDayOfUsage: 100 });
}

test('news of late results, once closed, is not followed by the reminder of the next test at once', () => {
  mockSetFlags(mockFlags);
  render(<LabsModalRenderer />);
  expect(screen.getByText('New lab results are available')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Dismiss'));
  // Proves that a next prompt is really waiting; without this the checks below would pass with
  // nothing to show.
  expect(mockPrompt?.type).toBe('time_for_another_test');
  expect(screen.queryByText('Not now')).toBeNull();
  expect(screen.queryByText('Dismiss')).toBeNull();
});
