/*
 * Checks when the sheet reports that it has closed. The sheet's content is replaced by a stub, so
 * the tests decide when its exit animation ends, and fake timers decide when the delayed report
 * may run.
 */
import { act, render } from '@testing-library/react-native';

import { BottomSheetModal } from './BottomSheetModal';
import type { BottomSheetModalContentProps } from './BottomSheetModalContent';

/**
 * The stub keeps the props of its latest render, through which `exit` reaches the current
 * callback.
 */
let content: BottomSheetModalContentProps | undefined;
jest.mock('./BottomSheetModalContent', () => ({
  BottomSheetModalContent: (props: BottomSheetModalContentProps) => {
    content = props;
    return null;
  },
}));

const onClosed = jest.fn();
const sheet = (isVisible: boolean) => <BottomSheetModal isVisible={isVisible} onClosed={onClosed} />;
/** The sheet has left the screen by its own animation. */
const exit = () => act(() => content?.onFadeOutAnimationEnd?.());
const wait = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onClosed.mockClear();
});

test('the window stays until the sheet has left, and tells once for each showing', async () => {
  const view = render(sheet(true));
  for (let showing = 1; showing <= 2; showing++) {
    view.rerender(sheet(false));
    // However long it takes, no report comes before the exit has ended.
    await wait(500);
    expect(onClosed).toHaveBeenCalledTimes(showing - 1);
    exit();
    // A second end of the same exit must not add a second report.
    exit();
    await wait();
    expect(onClosed).toHaveBeenCalledTimes(showing);
    view.rerender(sheet(true));
  }
});

test('shown again before it has gone, or taken away, it tells nothing', async () => {
  const view = render(sheet(true));
  view.rerender(sheet(false));
  view.rerender(sheet(true));
  exit();
  await wait();
  view.rerender(sheet(false));
  exit();
  view.rerender(sheet(true));
  await wait();
  view.rerender(sheet(false));
  exit();
  // The report is still waiting on its timer here, and unmounting has to cancel it.
  view.unmount();
  await wait();
  expect(onClosed).not.toHaveBeenCalled();
});
