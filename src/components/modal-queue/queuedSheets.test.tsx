import { act, render } from '@testing-library/react-native';

import { MeContext } from '@/data/user/useMe';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import type { BottomSheetModalContentProps } from '@/design-system/sheets/BottomSheetModalContent';
import { noMember } from '@test/noMember';

import { ModalQueueProvider } from './ModalQueueProvider';

const sheets: Record<string, BottomSheetModalContentProps> = {};
jest.mock('@/design-system/sheets/BottomSheetModalContent', () => ({
  BottomSheetModalContent(props: BottomSheetModalContentProps) {
    if (typeof props.children === 'string') sheets[props.children] = props;
    return null;
  },
}));
jest.mock('@/data/backend/cacheClient', () => ({ cacheClient: {} }));

test('of two sheets the second comes as soon as the first has left', async () => {
  jest.useFakeTimers();
  const app = (wantsFirst: boolean) => (
    <MeContext value={noMember}>
      <ModalQueueProvider>
        <BottomSheetModal isVisible={wantsFirst}>first</BottomSheetModal>
        <BottomSheetModal isVisible>second</BottomSheetModal>
      </ModalQueueProvider>
    </MeContext>
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const view = render(app(true));
  await wait(10);
  // The second is undefined rather than false, as its content has not been rendered with a visible
  // state yet.
  expect([sheets.first?.isVisible, sheets.second?.isVisible]).toEqual([true, undefined]);

  view.rerender(app(false));
  // After 200 ms the first sheet still holds its place, because its fade-out has not been reported
  // as ended.
  await wait(200);
  expect(sheets.second?.isVisible).toBeUndefined();
  act(() => sheets.first?.onFadeOutAnimationEnd?.());
  await wait(50);
  expect(sheets.second?.isVisible).toBe(true);
});
