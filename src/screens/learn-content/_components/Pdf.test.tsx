/*
 * Renders the document viewer against a faked platform module and follows one document through a
 * failed opening, a retry, drawing and closing.
 */
import '@test/signedOutPhone';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { openPdf } from '@/platform/pdf';

import { Pdf } from './Pdf';

jest.mock('@/platform/pdf', () => ({ openPdf: jest.fn() }));

test('each page of a document is drawn, once it could be had, and nothing of it stays on the phone', async () => {
  const document = {
    heights: [1.4, 0.7],
    draw: async (index: number) => `file:///page-${index}.png`,
    close: jest.fn(),
  };
  // The first call rejects, so the retry button must appear, and later calls resolve.
  (openPdf as jest.MockedFunction<NonNullable<typeof openPdf>>)
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(document);
  const { unmount } = render(<Pdf content={{ url: 'https://cms.test/guide.pdf' }} />);
  fireEvent.press(await screen.findByText('Try again'));

  await waitFor(() =>
    expect(screen.getByLabelText('Page 2 of 2').props.source).toEqual([{ uri: 'file:///page-1.png' }]),
  );
  // Unmounting runs the hook's cleanup, which is what should close the document.
  unmount();
  expect(document.close).toHaveBeenCalledTimes(1);
});
