/*
 * Carries out the commands that a labs page sends as JSON text. The page's address is checked
 * first; then goBack runs the callback, and downloadDocument goes through save, which also tells
 * the member the outcome. Errors in parsing or saving are reported and not passed on to the
 * caller.
 */
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { isOwnPage } from '@/lib/isOwnPage';
import { messageForMember } from '@/lib/network/messageForMember';
import { alert } from '@/platform/alert';
import { downloadDocument } from '@/platform/downloadDocument';

interface LabsMessage {
  command?: string;
  data?: { url?: string; filename?: string };
}

const TITLE = 'Download Document';
const OK = [{ text: 'OK' }];
const STAYS = { cancelable: false };

/** The last part of a path, so that a page cannot write elsewhere on the phone. */
function getSafeFileName(name = ''): string {
  const last = name.split(/[/\\]/).at(-1)?.trim() ?? '';
  // Matches an empty name or one made of dots alone, such as "..", neither of which names a file.
  return /^\.*$/.test(last) ? 'lab-document.pdf' : last;
}

async function save(url: string, filename?: string): Promise<void> {
  try {
    // False means that nothing was saved but nothing failed either, so the member gets no alert.
    const isSaved = await downloadDocument(url, getSafeFileName(filename));
    if (isSaved)
      alert(TITLE, 'Lab document saved successfully in the TideraHealth downloads folder', OK, STAYS);
  } catch (error) {
    alert(TITLE, `Failed to save document: ${messageForMember(error) ?? 'Please try again.'}`, OK, STAYS);
    const message = error instanceof Error ? error.message : String(error);
    sendErrorReport(new Error(`Failed to save document - ${message}`), 'handleDownloadDocument');
  }
}

/** Does what a page of the labs asks for. Pages of other sites ask in vain. */
export async function obeyLabsPage(text: string, pageUrl: string, goBack: () => void): Promise<void> {
  if (!isOwnPage(pageUrl)) return;
  try {
    // The type is only claimed, not checked. Text that is no JSON, or a bare null, throws here and
    // is reported below.
    const { command, data }: LabsMessage = JSON.parse(text);
    if (command === 'goBack') goBack();
    if (command === 'downloadDocument' && data?.url) await save(data.url, data.filename);
  } catch (error) {
    sendErrorReport(error, 'Account - handleMessageFromWebApp');
  }
}
