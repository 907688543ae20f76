import { API_URL } from '@/constants/environment';
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openUrl } from '@/platform/openUrl';

interface WebMessage {
  command?: string;
  data?: { url?: string };
}

const { origin: WEB_APP } = new URL(API_URL);

function isEnrollment({ origin, pathname }: URL): boolean {
  return origin === WEB_APP && (pathname.startsWith('/join-pro-org/') || pathname === '/pro/clients/join');
}

async function openEnrollmentInBrowser(url = ''): Promise<void> {
  if (!isEnrollment(new URL(url))) return;
  try {
    await openUrl(url);
  } catch (error) {
    sendErrorReport(error, 'openEnrollmentInBrowser');
  }
}

/** Does what the page asks for, if it is one of the web app's. */
export async function obeyWebApp(text: string, pageUrl: string, goBack?: () => void): Promise<void> {
  try {
    if (!URL.canParse(pageUrl) || new URL(pageUrl).origin !== WEB_APP) return;
    const { command, data }: WebMessage = JSON.parse(text);
    if (command === 'openEnrollmentInBrowser') await openEnrollmentInBrowser(data?.url);
    if (command === 'goBack') goBack?.();
  } catch (error) {
    sendErrorReport(error, 'handleMessageFromWebApp');
    leaveBreadcrumbFromError(error);
  }
}
