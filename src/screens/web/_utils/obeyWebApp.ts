/*
 * Carries out the two commands a web page may post to the app: opening an enrollment address and
 * going back. The sender's address is checked before the text is parsed, and an address to open is
 * checked again by itself. Errors are reported here and not passed on to the caller.
 */
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { isOwnPage } from '@/lib/isOwnPage';
import { openUrl } from '@/platform/openUrl';

/**
 * The fields are optional because the parsed text is merely assumed to have this shape.
 */
interface WebMessage {
  command?: string;
  data?: { url?: string };
}

function isEnrollment(url: string): boolean {
  if (!isOwnPage(url)) return false;
  const { pathname } = new URL(url);
  // The first form accepts whatever follows its slash; the second has to match the whole path.
  return pathname.startsWith('/join-pro-org/') || pathname === '/pro/clients/join';
}

async function openEnrollmentInBrowser(url = ''): Promise<void> {
  if (!isEnrollment(url)) return;
  try {
    await openUrl(url);
  } catch (error) {
    sendErrorReport(error, 'openEnrollmentInBrowser');
  }
}

/** Does what the page asks for, if it is one of the web app's. */
export async function obeyWebApp(text: string, pageUrl: string, goBack?: () => void): Promise<void> {
  try {
    if (!isOwnPage(pageUrl)) return;
    // Text that isn't JSON, or is just null, throws here and ends in the catch below.
    const { command, data }: WebMessage = JSON.parse(text);
    if (command === 'openEnrollmentInBrowser') await openEnrollmentInBrowser(data?.url);
    if (command === 'goBack') goBack?.();
  } catch (error) {
    sendErrorReport(error, 'handleMessageFromWebApp');
    leaveBreadcrumbFromError(error);
  }
}
