/*
 * Tests which file name reaches the download and that a foreign page sets nothing off, with
 * downloadDocument mocked.
 */
import { API_URL } from '@/constants/environment';
import { downloadDocument } from '@/platform/downloadDocument';

import { obeyLabsPage } from './obeyLabsPage';

// Resolves to false, which save takes as nothing saved, so no success alert is raised here.
jest.mock('@/platform/downloadDocument', () => ({ downloadDocument: jest.fn(async () => false) }));
const download = jest.mocked(downloadDocument);

const ask = (data: object, page = API_URL) =>
  obeyLabsPage(JSON.stringify({ command: 'downloadDocument', data }), page, () => {});
const url = 'https://example.com/a.pdf';

test('a document lands in the downloads folder, whatever the page calls it', async () => {
  // Awaited one after another, so the recorded calls keep the order of the names.
  for (const filename of ['a.pdf', '../../etc/a.pdf', 'C:\\b\\a.pdf', '..', '']) await ask({ url, filename });
  expect(download.mock.calls.map(([, name]) => name)).toEqual([
    'a.pdf',
    'a.pdf',
    'a.pdf',
    'lab-document.pdf',
    'lab-document.pdf',
  ]);
});

test('a page of another site is not obeyed', async () => {
  // The mock is shared, so calls from the test above could still be recorded on it.
  download.mockClear();
  await ask({ url, filename: 'a.pdf' }, 'https://example.com');
  expect(download).not.toHaveBeenCalled();
});
